using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A block that falls when it is flicked downwards, as in battle, and comes back.</summary>
public sealed class FlickPreview : Component, IDragTarget
{
    /// <summary>That of a battle, in pixels per second squared.</summary>
    private const float Gravity = 14.715f * 192;

    private SceneObject _block = null!;
    private SceneObject _hints = null!;
    private SceneObject _end = null!;

    private Vector2 _start;
    private float _speed;

    /// <summary>In pixels of the screen.</summary>
    public float FlickDistance { get; set; }

    private bool IsDropping => !_hints.IsOn;

    public void DragEnded(Pointer pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (MathF.Abs(way.X) < MathF.Abs(way.Y) && way.Y < -FlickDistance)
            _hints.IsOn = false;
    }

    protected override void OnFirstFrame() => _start = _block.Position;

    protected override void OnFrame()
    {
        if (!IsDropping)
            return;
        _speed += Gravity * Clock.FrameTime;
        _block.Position -= new Vector2(0, _speed * Clock.FrameTime);
        if (_block.Position.Y > _end.Position.Y)
            return;
        (_block.Position, _speed, _hints.IsOn) = (_start, 0, true);
        _block.Jump();
    }
}
