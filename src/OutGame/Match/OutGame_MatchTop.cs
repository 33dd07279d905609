/*
 * Offers the three kinds of match and shows the player's rank points. Friend and free matches open
 * their own screens directly, while a rank match first goes through the choice of a party, which
 * calls Search when it is done.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Where matches begin: against somebody of the same class, against a friend, or against anybody.</summary>
[Screen(DefineOutGameUI.MATCH_TOP, IsCurtained = true)]
public sealed class OutGame_MatchTop : Menubase
{
    private readonly MatchRankDisplay rankMatchPointDisplay = null!;

    public void OnRankMatchButtonClicked()
    {
        // Search gets the party screen itself, so it reads the choice as it stands at that moment.
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchFormationUI>(x => x.SetData(SettingParameter.MatchType.Rank, () => Search(x)));
    }

    public void OnFriendMatchButtonClicked() => Open<OutGame_FriendMatchTop>();

    public void OnFreeMatchButtonClicked() => Open<OutGame_FreeMatchTop>();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        // Without a rank record, 0 points are shown.
        rankMatchPointDisplay.SetRankPoint(PlayerDataStore.DataStore.RankMatch?.point ?? 0);
        MenuController.Instance.EndLoading(this);
    }

    private static void Search(OutGame_MatchFormationUI parties)
    {
        // True means here that the party will not do: it leads to the warning, and only false goes
        // on to the search.
        if (parties.CheckFormation())
            MatchEntry.WarnOfParty();
        else
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchingForRankMatch>(x => x.SetData(parties.GetFormationData.formationNo));
    }

    private void Open<T>() where T : Menubase
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<T>();
    }
}
