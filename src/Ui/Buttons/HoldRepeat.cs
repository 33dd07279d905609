using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Lets the button on the same object work again and again for as long as the finger stays on it.</summary>
public sealed class HoldRepeat : Component
{
    private int firstFrameInterval = 15, afterFrameInterval = 3;

    private ExtendsButton _button = null!;
    private int _frames;

    protected override void OnCreated()
    {
        _button = this.Get<ExtendsButton>()!;
        _button.OnLongTap.Add(_button.Click);
    }

    protected override void OnFrame()
    {
        _frames = _button.State == ControlState.Pressed ? _frames + 1 : 0;
        if (_frames > firstFrameInterval && (_frames - firstFrameInterval) % afterFrameInterval == 0)
            _button.Click();
    }
}
