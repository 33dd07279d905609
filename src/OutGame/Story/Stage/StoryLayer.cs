using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A place on the stage for somebody, or for a picture.</summary>
public sealed class StoryLayer : Component
{
    private const float ComingSeconds = 0.2f;

    private Color _color = Color.White;
    private Tween? _fade;
    private Routine? _coming;

    private Group Group => Object.Get<Group>() ?? Object.Add<Group>();

    /// <summary>Who stands here; none for a picture.</summary>
    public Figure? Figure { get; private set; }

    public AdvTalkCharacterOffset? Offset { get; private set; }

    public AdvTalkFrameManager? Frame { get; private set; }

    /// <summary>Something prepared that is played here, until something else is or somebody comes.</summary>
    public ClipPlayer? Animation
    {
        get;
        set
        {
            if (field.IsAlive())
                field.Object.Destroy();
            field = value;
        }
    }

    /// <summary>Over the head of who stands here.</summary>
    public Vector2 Top => Figure == null ? Vector2.Zero : Object.FromWorld(Figure.Object.ToWorld(new Vector2(0, Figure.Bounds.Max.Y)));

    /// <summary>What rows call who stands here.</summary>
    public string Character { get; set; } = "";

    /// <summary>Multiplied with all that is drawn here.</summary>
    public Color Color
    {
        get => _color;
        set
        {
            _color = value;
            Figure?.Color = value;
        }
    }

    public void Appear()
    {
        Animation = null;
        if (!Object.IsOn)
            Group.Alpha = 0;
        Object.IsOn = true;
        _coming?.Stop();
        _coming = Start(Come(1));
    }

    public void Disappear()
    {
        Character = "";
        _coming?.Stop();
        if (Object.IsOn)
            _coming = Start(Come(0));
    }

    public void FadeTo(Color color, float seconds)
    {
        _fade?.Cancel();
        var from = _color;
        _fade = Tween.Run(Object, seconds, share => Color = Color.Blend(from, color, share));
    }

    private IEnumerator Come(float alpha)
    {
        while (Group.Alpha != alpha)
        {
            yield return null; // The stage first finds room for whoever comes.
            Group.Alpha = Math.Clamp(Group.Alpha + (alpha > 0 ? 1 : -1) * Clock.FrameTime / ComingSeconds, 0, 1);
        }
        Object.IsOn = alpha > 0;
    }
}
