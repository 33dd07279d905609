using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    private ScreenBase? _tappedScreen;
    private double _tappedAt;
    private TouchGuardScope? _secondTap;

    /// <summary>For a screen that shows something else under the finger from now on, as if it were another one.</summary>
    public void SpareSecondTap() => _tappedScreen = null;

    /// <summary>Who taps twice means the screen that he saw: one that comes up meanwhile does not get the second tap.</summary>
    private void MindSecondTap()
    {
        var mayBeSecondTap = Clock.Time < _tappedAt + Input.SecondsOfDoubleTap;
        var screen = TopToStay?.BASE_OBJECT;
        if (mayBeSecondTap && _tappedScreen != screen)
            _secondTap ??= new TouchGuardScope();
        _tappedScreen = screen;
        if (!mayBeSecondTap && _secondTap != null)
        {
            _secondTap.Dispose();
            _secondTap = null;
        }
        if (_secondTap == null && Input.HasTouchBegun)
            _tappedAt = Clock.Time;
    }
}
