using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// A layer of the background. It sinks while the camera rises, the more the nearer it is, and begins anew above; clouds drift
/// and begin anew beside.
/// </summary>
public sealed class BGImageScroll : Drawable
{
    private readonly Sprite _sprite = null!;

    /// <summary>Its share of the camera's movement.</summary>
    private readonly float _share;
    private readonly bool _repeatsUp;

    /// <summary>Units a second; only layers that go on beside themselves can drift.</summary>
    private readonly float _drift;

    /// <summary>How much of the haze lies over it once the battle has begun.</summary>
    private readonly float _haze;
    private float _drifted;

    /// <summary>All that the screen shows.</summary>
    public override Area Bounds => new(-Object.Position - Screen.Size / 2, Screen.Size);

    internal void SetHaze(float share) => Whiteness = _haze * share;

    /// <param name="height">Of the camera, over where it stood at first.</param>
    internal void Follow(float height)
    {
        _drifted = (_drifted + _drift * Clock.FrameTime) % Screen.Width;
        Object.Position = new Vector2(_drifted, -height * _share * Screen.UnitsInWorld);
    }

    protected override void Draw(Painter painter)
    {
        var above = _repeatsUp ? (int)MathF.Floor(-Object.Position.Y / Screen.Height) : 0;
        for (var row = above; row <= (_repeatsUp ? above + 1 : above); row++)
            for (var column = _drift != 0 ? -1 : 0; column <= 0; column++)
                painter.Sprite(_sprite, new Area(new Vector2(column, row) * Screen.Size - Screen.Size / 2, Screen.Size));
    }
}
