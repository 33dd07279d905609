using System.Numerics;

namespace Orvel.Engine;

/// <summary>Where an object is: y goes up, angles are degrees counter-clockwise, a smaller depth is nearer.</summary>
public sealed partial class SceneObject
{
    /// <summary>In world units; an object on a canvas uses the canvas' units, 192 to one at the usual size of the view.</summary>
    private const float JumpInWorld = 1, JumpOnCanvas = 192;

    private Vector2 _position;
    private Vector2 _scale = Vector2.One;
    private float _angle;
    private float _depth;
    private Matrix3x2 _world;
    private bool _isWorldKnown;
    private Placement _before;
    private long _beforeFrame = -1;
    private bool _movedSmoothly;
    private Vector2 _lag;
    private float _angleLag;

    /// <summary>Told at every move of the object or of one above it; the physics keeps its bodies in place with it.</summary>
    internal Action? Moved { get; set; }

    /// <summary>From the origin of the parent.</summary>
    public Vector2 Position
    {
        get => Rectangle == null ? _position : Rectangle.OriginInParent;
        set
        {
            RememberPlacement();
            if (Rectangle == null)
                _position = value;
            else
                Rectangle.SetOriginInParent(value);
            MarkMoved();
        }
    }

    public float Angle
    {
        get => _angle;
        set
        {
            if (_angle == value)
                return;
            RememberPlacement();
            _angle = value;
            MarkMoved();
        }
    }

    /// <summary>An object of scale 0 is neither drawn nor touchable, but runs on.</summary>
    public Vector2 Scale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            RememberPlacement();
            _scale = value;
            MarkMoved();
        }
    }

    /// <summary>Depth below the parent's.</summary>
    public float Depth
    {
        get => _depth;
        set => _depth = value;
    }

    public float WorldDepth
    {
        get => _depth + (Parent?.WorldDepth ?? 0);
        set => _depth = value - (Parent?.WorldDepth ?? 0);
    }

    /// <summary>Leads from the object's own space to the world.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (!_isWorldKnown)
            {
                _world = LocalPlacement.Matrix * (Parent?.World ?? Matrix3x2.Identity);
                _isWorldKnown = true;
            }
            return _world;
        }
    }

    public Vector2 WorldPosition
    {
        get => World.Translation;
        set => Position = Parent == null ? value : Parent.FromWorld(value);
    }

    public float WorldAngle
    {
        get => _angle + (Parent?.WorldAngle ?? 0);
        set => Angle = value - (Parent?.WorldAngle ?? 0);
    }

    /// <summary>Product of all scales from the top down.</summary>
    public Vector2 WorldScale
    {
        get => Parent == null ? _scale : _scale * Parent.WorldScale;
        set
        {
            var above = Parent?.WorldScale ?? Vector2.One;
            Scale = new Vector2(above.X == 0 ? 0 : value.X / above.X, above.Y == 0 ? 0 : value.Y / above.Y);
        }
    }

    public Vector2 ToWorld(Vector2 own) => Vector2.Transform(own, World);

    /// <summary>The object's own point at a place of the world; its origin, when a scale of 0 leaves no way back.</summary>
    public Vector2 FromWorld(Vector2 world) =>
        Matrix3x2.Invert(World, out var back) ? Vector2.Transform(world, back) : Vector2.Zero;

    /// <summary>Shows the present place without a glide from the one before.</summary>
    public void Jump() => MadeFrame = Clock.Frame;

    /// <summary>The placement to draw between two logic frames: at share 0 the one of the frame before, at 1 the present one.</summary>
    public Placement DrawnPlacement(float share)
    {
        var now = ShownPlacement;
        if (share >= 1 || _beforeFrame != Clock.Frame || MadeFrame == Clock.Frame)
            return now;
        if (!_movedSmoothly && Vector2.Distance(_before.Position, now.Position) > (Rectangle == null ? JumpInWorld : JumpOnCanvas))
            return now;
        return Placement.Blend(_before, now, share);
    }

    /// <summary>From the object's own space to the world, at a moment between two logic frames.</summary>
    internal Matrix3x2 DrawnWorld(float share) => DrawnPlacement(share).Matrix * (Parent?.DrawnWorld(share) ?? Matrix3x2.Identity);

    internal Placement LocalPlacement => new(Position, _angle, _scale);

    /// <summary>Draws the object so far from its place, which the game never notices.</summary>
    internal void DrawBeside(Vector2 way, float angle)
    {
        if (way == _lag && angle == _angleLag)
            return;
        RememberPlacement();
        (_lag, _angleLag) = (way, angle);
    }

    internal void RememberPlacement()
    {
        if (_beforeFrame == Clock.Frame)
        {
            _movedSmoothly |= Motion.IsSmooth;
            return;
        }
        _before = ShownPlacement;
        _beforeFrame = Clock.Frame;
        _movedSmoothly = Motion.IsSmooth;
    }

    internal void MarkMoved()
    {
        var wasWorldKnown = _isWorldKnown;
        _isWorldKnown = false;
        Moved?.Invoke();
        if (!wasWorldKnown)
            return;
        foreach (var child in ChildSpan)
            child.MarkMoved();
    }

    private Placement ShownPlacement => new(Position + _lag, _angle + _angleLag, _scale);

    private Placement WorldPlacement
    {
        get => new(WorldPosition, WorldAngle, WorldScale);
        set
        {
            WorldPosition = value.Position;
            WorldAngle = value.Angle;
            WorldScale = value.Scale;
        }
    }
}
