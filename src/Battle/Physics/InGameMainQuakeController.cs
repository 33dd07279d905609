using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Shakes the camera for as long as something quakes, ever less.</summary>
public sealed class InGameMainQuakeController
{
    private static readonly Vector2 Range = new(4, 3.3f);

    private float _time, _speed, _angle, _power;

    /// <summary>Added to the camera's place.</summary>
    public Vector2 cameraQuakePostion { get; private set; }

    public void StartSnowStormQuake() => Begin(1.75f, 0.1f);

    /// <summary>A fireball bursts.</summary>
    public void StartBigScaleQuake1() => Begin(0.5f, 0.1f);

    /// <summary>Something very heavy lands.</summary>
    public void StartBigScaleQuake2() => Begin(0.5f, 0.2f);

    public void StartBlockChangeQuake() => Begin(1.5f, 0.1f);

    /// <summary>True when the camera has to be placed anew, for the last time when the quake is over.</summary>
    public bool QuakePosUpdate()
    {
        if (_time <= 0)
        {
            var wasQuaking = cameraQuakePostion != Vector2.Zero;
            cameraQuakePostion = Vector2.Zero;
            return wasQuaking;
        }
        _angle += _speed * Clock.FrameTime;
        _time = MathF.Max(0, _time - Clock.FrameTime);
        _speed -= Clock.FrameTime;
        cameraQuakePostion = new Vector2(MathF.Sin(_angle / Range.X), MathF.Sin(_angle / Range.Y)) * _time * _power;
        return true;
    }

    private void Begin(float seconds, float power) => (_time, _speed, _angle, _power) = (seconds, 100, 0, power);
}
