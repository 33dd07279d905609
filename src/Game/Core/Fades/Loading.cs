using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A curtain before a change of scene or screen. Only a player who has to wait gets something to look at.</summary>
public sealed class Loading : FadeBase
{
    private const float PatienceSeconds = 0.5f;

    private SceneObject _company = null!;
    private float _waited;

    protected override void FadeInStart()
    {
        _waited = 0;
        _company.IsOn = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _waited += Clock.RealFrameTime;
        if (IsActiveFade && _waited >= PatienceSeconds)
            _company.IsOn = true;
    }
}
