using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    /// <summary>Seconds that a menu has, after an error, to show itself in spite of it.</summary>
    private const float PatienceAfterError = 3;

    /// <summary>The menu that was opened last behind the loading view, none before the first, and the number of that view.</summary>
    private (ScreenBase? Menu, int View)? _awaited;

    /// <summary>How many menus are being opened.</summary>
    private int _openings;

    private double? _failedAt;

    /// <summary>
    /// The loading view waits for the menu behind it. One that has gone, or was never made, will not call <see cref="EndLoading"/>,
    /// and one that has met an error perhaps neither: the player must not stay behind the curtain with them.
    /// </summary>
    private void MindCurtain()
    {
        var fades = FadeManager.Instance;
        if (_openings > 0 || _awaited is not { } awaited)
            return;
        var isOver = !fades.IsActive_Loading || fades.IsFadeOut_Loading || fades.LoadingCount != awaited.View;
        if (!isOver && awaited.Menu.IsAlive() && !(Clock.RealTime > _failedAt + PatienceAfterError))
            return;
        (_awaited, _failedAt) = (null, null);
        if (!isOver)
            fades.EndLoading();
    }

    private void Await(ScreenBase? menu)
    {
        if (FadeManager.Instance.IsActive_Loading)
            (_awaited, _failedAt) = ((menu, FadeManager.Instance.LoadingCount), null);
    }

    private void NoteError(string owner, Exception error) => _failedAt ??= _awaited == null ? null : Clock.RealTime;
}
