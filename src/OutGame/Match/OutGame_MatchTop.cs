using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Where matches begin: against somebody of the same class, or against a friend.</summary>
[Screen(DefineOutGameUI.MATCH_TOP, IsCurtained = true)]
public sealed class OutGame_MatchTop : MenuBasePlus
{
    private readonly MatchRankDisplay rankMatchPointDisplay = null!;

    public void OnRankMatchButtonClicked()
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchFormationUI>(x => x.SetData(SettingParameter.MatchType.Rank, () => Search(x)));
    }

    public void OnFriendMatchButtonClicked() => Open<OutGame_FriendMatchTop>();

    protected override void Init_Original()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        rankMatchPointDisplay.SetRankPoint(PlayerDataStore.DataStore.RankMatch?.point ?? 0);
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.OUT_MATCH);
        MenuController.Instance.EndLoading(this);
    }

    protected override void BackKey_Original() => AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.OUT_HOME);

    private static void Search(OutGame_MatchFormationUI parties)
    {
        if (parties.CheckFormation())
            Manager_MenuAndDialog.Instance.DummyDialog("対戦パーティ", "パーティに、6人そろっていません。\n編成してから、もう一度どうぞ。");
        else
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MatchingForRankMatch>(x => x.SetData(parties.GetFormationData.formationNo));
    }

    private void Open<T>() where T : ScreenBase
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<T>();
    }
}
