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
    private SceneObject trialLock = null!;

    /// <summary>Ends when all pictures of what the player has are to be seen, or cannot come.</summary>
    private Task _shown = Task.CompletedTask;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.HOME,
            m_DisplayOffBackKey = true,
            m_BackGroundData = HomeOtherData.Background,
        });
        Open().Forget(this);
    }

    public override void Show()
    {
        base.Show();
        TellOfMissions().Forget(this);
    }

    public override void BackKey() => MenuController.Instance.DialogAskQuitApp(null);

    protected override void OnEnabled() => OutGameUserData.Instance.Init(ShowPlayer);

    protected override void OnDisabled() => OutGameUserData.Instance.Leave(ShowPlayer);

    /// <summary>Shows what the player has reached, whom he leads, and what waits for him, whichever way he comes.</summary>
    private void ShowPlayer()
    {
        ShowButtons();
        missionBadge.Show(new MissionLists().Waiting.Length);
        presentBadge.Show(PlayerUtilities.PresentBoxCount);
        guideMission.Show();
        _shown = Task.WhenAll(promotion.Show(), eventButton.ShowEvent(), matchButton.ShowMatch(), club.Show(), characters.ShowParty());
        _shown.Forget(this);
    }

    /// <summary>The player sees the news of his missions whenever nothing lies over home any more.</summary>
    private async Task TellOfMissions()
    {
        await UntilSeen();
        MissionNoticeController.InstanceOrNone?.MissionNoticeCheckAndPlay();
    }

    /// <summary>Lifts the curtain as soon as the pictures are there, or cannot come.</summary>
    private async Task Open()
    {
        try
        {
            await banners.Show();
            await Delay.Until(() => _shown.IsCompleted, EndToken);
        }
        finally
        {
            MenuController.InstanceOrNone?.EndLoading(this);
        }
        await Delay.Until(static () => !MenuController.Instance.IsLoadEndWait, EndToken);
        MenuController.Instance.LoadAhead<OutGame_QuestArea>(InitMenuData.PlainBackground);
        if (!IsNewsDue)
            return;
        OutGameBoot.FromTitle = false;
        await TellNews();
    }
}
