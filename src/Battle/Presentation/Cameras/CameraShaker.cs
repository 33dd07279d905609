using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Stands between the place of a camera and the camera itself, so that a clip can shake it whatever else moves it.</summary>
public abstract class CameraShaker : Component
{
    private readonly ClipPlayer _clips = null!;

    /// <summary>Of a camera that sees the edge of its pictures: it comes so much nearer that nothing shows beside them.</summary>
    private readonly Camera? _fullCamera;

    private float _fullSize;

    internal bool IsShaking => _clips.IsPlaying;

    internal void Shake(string clip)
    {
        Rest();
        _clips.Play(clip);
    }

    internal void Rest()
    {
        _clips.Stop();
        Object.Position = Vector2.Zero;
        HideEdges();
    }

    protected override void OnLateFrame() => HideEdges();

    private void HideEdges()
    {
        if (_fullCamera == null)
            return;
        if (_fullSize == 0)
            _fullSize = _fullCamera.Size;
        var way = Object.Position;
        _fullCamera.Size = _fullSize - MathF.Max(MathF.Abs(way.Y), MathF.Abs(way.X) * Screen.Height / Screen.Width);
    }
}
