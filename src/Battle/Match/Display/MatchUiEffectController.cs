using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A banner over the whole battle. Once it can be read, a tap leads on.</summary>
public sealed class MatchUiEffectController : Component
{
    private const float ReadableAfter = 1, StaysFor = 2;

    private readonly ClipPlayer _mainAnim = null!;
    private bool _isTapped;

    public async Task Play()
    {
        Object.IsOn = true;
        _mainAnim.Play();
        await Delay.Seconds(ReadableAfter, EndToken);
        _isTapped = false;
        var end = Clock.Time + StaysFor;
        await Delay.Until(() => _isTapped || Clock.Time >= end, EndToken);
        Object.IsOn = false;
    }

    public void OnTap() => _isTapped = true;
}
