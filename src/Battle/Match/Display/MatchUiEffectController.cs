using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A banner over the whole battle.</summary>
public sealed class MatchUiEffectController : Component
{
    private const float StaysFor = 1.5f;

    private readonly ClipPlayer _mainAnim = null!;

    public async Task Play()
    {
        Object.IsOn = true;
        _mainAnim.Play();
        await _mainAnim.WaitForEnd();
        await Delay.Seconds(StaysFor, EndToken);
        Object.IsOn = false;
    }
}
