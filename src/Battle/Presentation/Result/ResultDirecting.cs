using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A part of the result that rests for a moment and then runs to its end, at once if the player taps.</summary>
public abstract class ResultDirecting : Component
{
    private const float Rest = 1;

    private float _time;
    private SoundPlayback? _sound;

    public bool IsDirecting { get; private set; }

    protected bool IsResting => _time < 0;

    /// <summary>In seconds.</summary>
    protected abstract float Duration { get; }

    /// <summary>Experience or stamina can be heard running in.</summary>
    protected virtual bool IsHeard => false;

    public virtual void DrawFirst()
    {
        IsDirecting = true;
        _time = -Rest;
        Show(0);
    }

    public virtual void SkipDirection()
    {
        if (IsDirecting)
            End();
    }

    /// <param name="share">From 0 to 1.</param>
    protected abstract void Show(float share);

    protected virtual void Begin()
    {
        if (IsHeard)
            _sound = AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_expup));
    }

    private void End()
    {
        IsDirecting = false;
        _sound?.Stop();
        _sound = null;
        Show(1);
    }

    protected override void OnFrame()
    {
        if (!IsDirecting)
            return;
        var rested = IsResting;
        _time += Clock.FrameTime;
        if (IsResting)
            return;
        if (rested)
            Begin();
        if (_time < Duration)
            Show(_time / Duration);
        else
            End();
    }
}
