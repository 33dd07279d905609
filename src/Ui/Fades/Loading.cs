using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A curtain before a change of scene or screen. Only a player who has to wait gets something to look at.</summary>
public sealed class Loading : FadeBase
{
    private const float PatienceSeconds = 0.5f;
    private const float CompanyFadeSeconds = 0.2f;

    private Curtain _curtain = null!;

    /// <summary>What keeps the player company.</summary>
    private Group _company = null!;

    private float _waited;

    protected override void FadeInStart()
    {
        _waited = 0;
        _company.Object.IsOn = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _waited += Clock.RealFrameTime;
        if (IsActiveFade && _waited >= PatienceSeconds)
            _company.Object.IsOn = true;
        if (!IsFadeOut)
            _company.Alpha = Math.Clamp((_waited - PatienceSeconds) / CompanyFadeSeconds, 0, 1);
    }

    protected override void ShowShare(float share)
    {
        _curtain.Share = share;
        if (IsFadeOut)
            _company.Alpha = MathF.Min(_company.Alpha, share);
    }
}
