/*
 * Shows the player's rank and chosen party, and leads on to the search for a free match or to the
 * party editor. Both buttons do nothing while the menu or the party display is busy. The search
 * opens only with a complete party; otherwise a warning comes.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The party for a match against anybody, in which no points are won or lost.</summary>
[Screen(DefineOutGameUI.MATCH_FREETOP, IsCurtained = true)]
public sealed class OutGame_FreeMatchTop : Menubase
{
    private readonly FormationSelectUI_ShowOnly formationSelectUI = null!;
    private readonly MatchRankDisplay matchRankDisplay = null!;

    private bool IsBusy => CanNotAction || formationSelectUI.isInputLock;

    public void OnStartMatchingButtonClicked()
    {
        if (IsBusy)
            return;
        if (MatchEntry.IsComplete(formationSelectUI.currentData))
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchingForFreeMatch>();
        else
            MatchEntry.WarnOfParty();
    }

    public void OnFormationButtonClicked()
    {
        if (!IsBusy)
            MatchEntry.EditParty();
    }

    /// <summary>The party may have changed.</summary>
    public override void BackCash_Call() => formationSelectUI.Init(default);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        // Both callbacks are set before ShowAll initialises the party display, which uses them.
        // The loading view ends through the second one.
        formationSelectUI.OutEventApproval = () => !CanNotAction;
        formationSelectUI.FormationUILoadedCallEvent = () => MenuController.Instance.EndLoading(this);
        ShowAll().Forget(this);
    }

    private async Task ShowAll()
    {
        // The place is awaited first, so the party display, and with it the end of loading, comes
        // after it. Without a rank record the points count as 0.
        matchRankDisplay.SetData(PlayerDataStore.DataStore.RankMatch?.point ?? 0, await MatchEntry.FindPlace());
        formationSelectUI.Init(default);
    }
}
