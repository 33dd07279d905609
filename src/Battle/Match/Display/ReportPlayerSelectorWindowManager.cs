/*
 * Offers the reasons from the master data and hands the picked one to the match, which sends it
 * and opens the confirmation. Cancel and the back key report nothing.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Asks why an opponent is reported.</summary>
public sealed class ReportPlayerSelectorWindowManager : InGameDialogBase
{
    private readonly MatchPlayerInfoPanel opponentInfoPanel = null!;
    private readonly DropDown dropdown = null!;

    private _SD_RankMatchReportReasonMaster[] _reasons = [];

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        opponentInfoPanel.SetData(((MatchPlayOrvelBattleMain)battle).OtherSide);
        _reasons = MasterDataStore.Instance.GetAllRankMatchReportReason();
        // Options keep the order of _reasons, because OnButtonReport uses the drop-down's value as
        // an index: 2 reports _reasons[2].
        dropdown.Options = [.. _reasons.Select(static x => x.report_reason)];
    }

    public void OnButtonCancel() => Choose();

    public void OnButtonReport()
    {
        // Nothing is sent when Choose returns false.
        if (Choose())
            ((MatchPlayOrvelBattleMain)battleMainObj).RequestReportRankMatch(_reasons[dropdown.Value]);
    }

    public override void BackKey() => OnButtonCancel();
}
