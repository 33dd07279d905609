using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Stands between the place of a camera and the camera itself, so that a clip can shake it whatever else moves it.</summary>
public abstract class CameraShaker : Component
{
    private readonly ClipPlayer _clips = null!;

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
    }
}
