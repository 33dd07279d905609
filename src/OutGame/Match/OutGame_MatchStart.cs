/*
 * Presents both sides for five seconds and then hands over to the battle. SetData must come before
 * Init, which reads both sides and starts the countdown. The callback given there runs once the
 * loading view has covered the screen, so the change is not seen.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Both players are known: they meet, and the battle begins by itself.</summary>
[Screen(DefineOutGameUI.MATCH_START)]
public sealed class OutGame_MatchStart : Menubase
{
    private const double CONST_WAIT_TIME_SEC = 5;

    private readonly Figure myselfCharaSkeleton = null!, opponentCharaSkeleton = null!;
    private readonly MatchPlayerInfoPanel myselfInfoPanel = null!, opponentInfoPanel = null!;

    private MatchSide _myself = null!, _opponent = null!;
    private Action _whenCovered = null!;

    /// <param name="whenCovered">Called behind the loading view.</param>
    public void SetData(MatchSide myself, MatchSide opponent, Action whenCovered) => (_myself, _opponent, _whenCovered) = (myself, opponent, whenCovered);

    /// <summary>There is no way back.</summary>
    public override void BackKey()
    {
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_DisplayOffHeader = true, m_DisplayOffFooter = true, m_DisplayOffBackKey = true, m_Music = DefineAudio.BGM_ID.OUT_MATCH });
        myselfInfoPanel.SetData(_myself);
        opponentInfoPanel.SetData(_opponent);
        Show(myselfCharaSkeleton, _myself);
        Show(opponentCharaSkeleton, _opponent);
        AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_MATCHING);
        MenuController.Instance.EndLoading(this);
        GoOn().Forget(this);
    }

    private static void Show(Figure figure, MatchSide side)
    {
        // Hidden until its skeleton has loaded. If that fails, the figure stays hidden, a warning
        // is logged and the countdown goes on. The side needs at least one graphic, as the first
        // is taken.
        figure.Object.IsOn = false;
        Resources.Load<Skeleton>(DefinePaths.INGAME_SPCUTINCHARA_SKELETONPATH(side.Graphics[0]), x => (figure.Skeleton, figure.Object.IsOn) = (x, true), static error => Log.Warning(error.Message));
    }

    private async Task GoOn()
    {
        // Does not wait for the figures to load.
        await Delay.RealSeconds(CONST_WAIT_TIME_SEC, EndToken);
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        // The loading view needs time to fade in; calling before that would show the change.
        await Delay.Until(static () => !FadeManager.Instance.IsFadeIn_Loading, EndToken);
        _whenCovered();
    }
}
