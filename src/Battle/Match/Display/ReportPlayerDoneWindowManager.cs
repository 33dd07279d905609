/*
 * Shows the opponent's panel and the text for the reason held by the match.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Tells that the report has been sent, and what it says.</summary>
public sealed class ReportPlayerDoneWindowManager : InGameDialogBase
{
    private readonly MatchPlayerInfoPanel opponentInfoPanel = null!;
    private readonly Label detailText = null!;

    public override void Setup(OrvelBattleMain battle)
    {
        base.Setup(battle);
        var match = (MatchPlayOrvelBattleMain)battle;
        opponentInfoPanel.SetData(match.OtherSide);
        // RequestReportRankMatch stores the reason before it opens this dialog; opened earlier,
        // this would look up the initial empty string.
        detailText.Text = DefineTexts.INGAME_UI_REPORT_REASON_TEXT(match.ReportReason);
    }

    public void OnButtonClose() => Choose();

    public override void BackKey() => OnButtonClose();
}
