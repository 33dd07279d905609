using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// What clips add to an object's own place, angle and scale. Between clips the additions stay; a new clip begins from the
/// object's own values again, which code and layouts may have changed meanwhile.
/// </summary>
internal sealed class Pose
{
    private readonly SceneObject _target;
    private Vector2 _place, _shownPlace, _move;
    private Vector2 _scale, _shownScale, _factor;
    private float _angle, _shownAngle, _turn;
    private bool _moves, _turns, _scales;

    public Pose(SceneObject target)
    {
        _target = target;
        _place = _shownPlace = Place;
        _scale = _shownScale = target.Scale;
        _angle = _shownAngle = target.Angle;
    }

    private Vector2 Place
    {
        get => _target.Rectangle?.AnchoredPosition ?? _target.Position;
        set
        {
            if (_target.Rectangle is { } rectangle)
                rectangle.AnchoredPosition = value;
            else
                _target.Position = value;
        }
    }

    /// <summary>Begins a moment of a clip; what several tracks add then meets.</summary>
    public void Begin() => (_move, _turn, _factor, _moves, _turns, _scales) = (Vector2.Zero, 0, Vector2.One, false, false, false);

    public void Move(Vector2 way) => (_move, _moves) = (_move + way, true);

    public void Turn(float degrees) => (_turn, _turns) = (_turn + degrees, true);

    public void Scale(Vector2 factor) => (_factor, _scales) = (_factor * factor, true);

    public void Show()
    {
        if (_moves)
        {
            _place = OwnValue(Place, _shownPlace, _place);
            Place = _shownPlace = _place + _move;
        }
        if (_turns)
        {
            _angle = OwnValue(new Vector2(_target.Angle, 0), new Vector2(_shownAngle, 0), new Vector2(_angle, 0)).X;
            _target.Angle = _shownAngle = _angle + _turn;
        }
        if (_scales)
        {
            if (_target.Scale != _shownScale)
                _scale = _target.Scale;
            _target.Scale = _shownScale = (_scale == Vector2.Zero ? Vector2.One : _scale) * _factor;
        }
    }

    /// <summary>
    /// The value without what clips add. Where someone else has changed it, he has either set it anew, which brings it near the
    /// object's own, or moved on what he saw.
    /// </summary>
    private static Vector2 OwnValue(Vector2 now, Vector2 shown, Vector2 own) =>
        now == shown ? own
        : Vector2.DistanceSquared(now, own) <= Vector2.DistanceSquared(now, shown) ? now
        : own + now - shown;
}
