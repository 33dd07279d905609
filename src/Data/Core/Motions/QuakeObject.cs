/*
 * Moves its object around the position it had on creation, by one sine for each axis. SetQuake and
 * SetDamageQuake only load _time, _radian and _stops; OnFrame does the moving. _time is also the
 * strength: where _stops is set it runs down to zero and the shaking fades with it, else it stays
 * as loaded.
 */
using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Shakes its object about its place, ever less where it stops by itself.</summary>
public class QuakeObject : Component
{
    private const float StepOfOneFrame = 0.016f;
    private const float DamageSeconds = 1f / 3;

    protected float setupQuakeSpeed = 300;
    protected float setupQuakeTime = 1;
    protected bool setupQuakeAutoStop;
    protected float setupQuakeRadianStart;
    protected Vector2 setupQuakeRange = new(7, 10);
    protected Vector2 setupQuakePower = new(10, 10);
    protected bool setupOnEnabaleReset;

    private Vector2 _place, _offset;
    private float _time, _radian;
    private bool _stops;

    /// <summary>Shakes as the prefab says.</summary>
    public void SetQuake() => (_time, _radian, _stops) = (setupQuakeTime, setupQuakeRadianStart, setupQuakeAutoStop);

    /// <summary>Shakes briefly, as after a blow.</summary>
    public void SetDamageQuake() => (_time, _radian, _stops) = (DamageSeconds, 0, true);

    protected override void OnCreated() => _place = Object.Position;

    protected override void OnEnabled()
    {
        if (setupOnEnabaleReset)
            SetQuake();
    }

    protected override void OnFirstFrame() => SetQuake();

    protected override void OnFrame()
    {
        if (_stops && _time <= 0)
        {
            // The frame that brings _time to zero already shows no offset; this covers a start
            // with no time in the middle of a shake.
            if (_offset != Vector2.Zero)
                Show(Vector2.Zero);
            return;
        }
        // A fixed step for each frame, 300 * 0.016 = 4.8 by default, whereas _time runs down by
        // the frame's length.
        _radian += setupQuakeSpeed * StepOfOneFrame;
        if (_stops)
            _time = MathF.Max(0, _time - Clock.FrameTime);
        Show(new Vector2(Swing(setupQuakeRange.X, setupQuakePower.X), Swing(setupQuakeRange.Y, setupQuakePower.Y)));
    }

    /// <summary>
    /// A range of zero keeps its axis still instead of dividing by it; a larger one swings more
    /// slowly. With _time 1 and power 10 the offset stays within 10.
    /// </summary>
    private float Swing(float range, float power) => range == 0 ? 0 : MathF.Sin(_radian / range) * _time * power;

    private void Show(Vector2 offset)
    {
        _offset = offset;
        Object.Position = _place + offset;
    }
}
