using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Moves its object in rounds that are all alike.</summary>
public abstract class Looper : Component
{
    protected float Speed = 5;
    protected float LoopTime = 5;

    private float _time;

    protected override void OnFrame()
    {
        _time += Clock.FrameTime * Speed;
        if (_time > LoopTime)
            _time -= LoopTime;
        Show(_time, LoopTime);
    }

    protected abstract void Show(float time, float wholeTime);
}
