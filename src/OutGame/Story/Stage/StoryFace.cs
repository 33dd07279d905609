using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The face of somebody who speaks from off the stage, in a small frame beside the bubble.</summary>
public sealed class StoryFace : Component
{
    private const string Moving = "Move";
    private const float Shown = 0.98f, Gone = 0.02f;

    /// <summary>Of people only the head is shown; monsters, and whoever is smaller than this, fill the frame as a whole.</summary>
    private const float Small = 330;

    private static readonly Vector2 Room = new(168, 184), Middle = new(0, 182);

    private StateMachine _animator = null!;

    public Figure Figure { get; private set; } = null!;

    public AdvTalkCharacterOffset Offset { get; private set; } = null!;

    /// <summary>Brings who has just come into the frame to the right size.</summary>
    public void Fit(bool isPerson)
    {
        var bounds = Figure.Bounds;
        if (bounds.Size.Y == 0 || (isPerson && bounds.Size.Y > Small))
            return;
        var scale = MathF.Min(Room.X / bounds.Size.X, Room.Y / bounds.Size.Y);
        Offset.Object.Scale = Vector2.One;
        Figure.Object.Scale = new Vector2(scale);
        Figure.Object.Position = Middle - bounds.Middle * scale;
    }

    public IEnumerator Appear()
    {
        if (Object.IsOn)
            yield break;
        Object.IsOn = true;
        _animator.Speed = 1;
        _animator.Play(Moving);
        while (_animator.Progress <= Shown)
            yield return null;
    }

    public IEnumerator Disappear()
    {
        if (!Object.IsOn)
            yield break;
        _animator.Speed = -1;
        _animator.Play(Moving, from: 1);
        while (_animator.Progress >= Gone)
            yield return null;
        Object.IsOn = false;
    }
}
