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

    /// <summary>What stays of it behind the fight: the same out of focus.</summary>
    private readonly Sprite _blurred = null!;

    /// <summary>Its share of the camera's movement.</summary>
    private readonly float _share;
    private readonly bool _repeatsUp;

    /// <summary>Units a second; only layers that go on beside themselves can drift.</summary>
    private readonly float _drift;

    /// <summary>How much of the haze lies over it once the battle has begun.</summary>
    private readonly float _haze;
    private float _drifted, _blur;

    /// <summary>All that the screen shows.</summary>
    public override Area Bounds => new(-Object.Position - Screen.Size / 2, Screen.Size);

    internal void SetBlur(float share)
    {
        _blur = share;
        Whiteness = _haze * share;
        if (share >= 1)
            Resources.Release(_sprite);
    }

    /// <param name="height">Of the camera, over where it stood at first.</param>
    internal void Follow(float height)
    {
        _drifted = (_drifted + _drift * Clock.FrameTime) % Screen.Width;
        Object.Position = new Vector2(_drifted, -height * _share * Screen.UnitsInWorld);
    }

    /// <summary>The blurred picture comes before the sharp one goes, or what lies behind would shine through both.</summary>
    protected override void Draw(Painter painter)
    {
        if (_blur > 0)
            Draw(painter, _blurred, MathF.Min(1, _blur * 2));
        if (_blur < 1)
            Draw(painter, _sprite, MathF.Min(1, 2 - _blur * 2));
    }

    private void Draw(Painter painter, Sprite sprite, float alpha)
    {
        var above = _repeatsUp ? (int)MathF.Floor(-Object.Position.Y / Screen.Height) : 0;
        for (var row = above; row <= (_repeatsUp ? above + 1 : above); row++)
            for (var column = _drift != 0 ? -1 : 0; column <= 0; column++)
                painter.Sprite(sprite, new Area(new Vector2(column, row) * Screen.Size - Screen.Size / 2, Screen.Size), Fill.Whole, Color.White.WithAlpha(alpha));
    }
}
