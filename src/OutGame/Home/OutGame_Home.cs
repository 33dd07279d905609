using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Where the player lands, and where every road starts. Each tap on the home tab sets it up anew.</summary>
[Screen(DefineOutGameUI.HOME, IsCurtained = true, IsRoot = true)]
public sealed partial class OutGame_Home : Menubase
{
    private Home_BannerManager banners = null!;
    private Home_Promotion promotion = null!;
    private Home_PromotedButton eventButton = null!;
    private Home_PromotedButton matchButton = null!;
    private Home_MiniCharaManager characters = null!;
    private Home_GuideMission guideMission = null!;
    private Home_Club club = null!;
    private CountBadge missionBadge = null!;
    private CountBadge presentBadge = null!;
    private SceneObject inviteButton = null!;
    private SceneObject secretWordButton = null!;
    private SceneObject campaignButton = null!;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.HOME,
            m_DisplayOffBackKey = true,
            m_BackGroundData = HomeOtherData.Background,
        });
        MenuController.Instance.FooterBadgeUpdate();
        AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.OUT_HOME);
        ShowButtons();
        ShowProgress();
        Open().Forget(this);
    }

    public override void BackCash_Call() => ShowProgress();

    public override void BackKey() => MenuController.Instance.DialogAskQuitApp(null);

    public void UpdatePresentBadge() => presentBadge.Show(PlayerUtilities.PresentBoxCount);

    /// <summary>What the player has reached since he was here, and what waits for him.</summary>
    public void ShowProgress()
    {
        missionBadge.Show(new MissionShowHideManager().GetShowMissionMastersByNoneReceived()
            .Count(static mission => mission.pass_mission_flag == 0 && PlayerMissions.IsCleared(mission.ID)));
        UpdatePresentBadge();
        guideMission.Show();
        MissionNoticeController.InstanceOrNone?.MissionNoticeCheckAndPlay();
    }

    /// <summary>Lifts the curtain as soon as the pictures are there, or cannot come. What the news need is asked for behind it.</summary>
    private async Task Open()
    {
        var invitation = IsNewsDue ? DefineNetwork.RequestHomeAPI() : null;
        OutGameBoot.FromTitle &= invitation == null;
        try
        {
            await Task.WhenAll(banners.Show(), promotion.Show(), eventButton.ShowEvent(), matchButton.ShowMatch(), club.Show(), characters.ShowParty());
        }
        finally
        {
            MenuController.InstanceOrNone?.EndLoading(this);
        }
        await Delay.Until(static () => !MenuController.Instance.IsLoadEndWait, EndToken);
        MenuController.Instance.LoadAhead<OutGame_QuestArea>(InitMenuData.PlainBackground);
        if (invitation != null)
            await TellNews(invitation);
    }
}
