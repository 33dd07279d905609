using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Holds a touch cover, a button lock or both until it is disposed. Where there is no touch guard it holds nothing, and
/// what a reset of the guard has taken away meanwhile is not given back.
/// </summary>
public sealed class TouchGuardScope : IDisposable
{
    private readonly int _coverResets, _buttonFlagResets;
    private readonly bool _touchCover, _buttonFlag;
    private TouchGuardManager? _guard;

    public TouchGuardScope(bool touchCover = true, bool buttonFlag = false)
    {
        (_touchCover, _buttonFlag) = (touchCover, buttonFlag);
        _guard = TouchGuardManager.InstanceOrNone;
        if (_guard == null)
            return;
        (_coverResets, _buttonFlagResets) = (_guard.CoverResets, _guard.ButtonFlagResets);
        if (touchCover)
            _guard.Hide();
        if (buttonFlag)
            _guard.AddFlagCounter();
    }

    public void Dispose()
    {
        if (_guard == null)
            return;
        if (_touchCover && _guard.CoverResets == _coverResets)
            _guard.Show();
        if (_buttonFlag && _guard.ButtonFlagResets == _buttonFlagResets)
            _guard.SubFlagCounter();
        _guard = null;
    }
}
