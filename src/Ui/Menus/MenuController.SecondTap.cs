using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    private const float SecondsOfDoubleTap = 0.25f;

    private ScreenBase? _tappedScreen;
    private double _tappedAt, _secondTapUntil;
    private TouchGuardScope? _secondTap;

    /// <summary>Who taps twice means the screen that he saw: one that comes up meanwhile does not get the second tap.</summary>
    private void MindSecondTap()
    {
        if (_tappedScreen != TopScreen && Clock.Time < _tappedAt + SecondsOfDoubleTap)
        {
            _secondTapUntil = _tappedAt + SecondsOfDoubleTap;
            _secondTap ??= new TouchGuardScope();
        }
        _tappedScreen = TopScreen;
        if (_secondTap != null && Clock.Time >= _secondTapUntil)
        {
            _secondTap.Dispose();
            _secondTap = null;
        }
        if (_secondTap == null && Input.HasTouchBegun)
            _tappedAt = Clock.Time;
    }
}
