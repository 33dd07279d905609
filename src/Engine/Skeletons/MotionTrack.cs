namespace Orvel.Engine;

/// <summary>Plays the motions of a figure one after the other.</summary>
public sealed class MotionTrack
{
    /// <summary>A loop without length must not keep the frame for ever.</summary>
    private const int MostRoundsInOneFrame = 100;

    /// <summary>Steps of this share of a round never come close to where earlier ones have led.</summary>
    private const float GoldenShare = 0.618034f;

    private static float _share;

    private readonly Figure _figure;
    private readonly List<MotionRun> _queued = [];
    private long _startedAt;

    internal MotionTrack(Figure figure) => _figure = figure;

    /// <summary>The motion that plays, or stands at its end.</summary>
    public MotionRun? Current { get; private set; }

    /// <summary>What follows it, in this order.</summary>
    public IReadOnlyList<MotionRun> Queued => _queued;

    /// <summary>Starts a motion in place of all that plays and waits here. None when the figure knows no such motion: then all goes on.</summary>
    /// <param name="loops">Whether it repeats; without an answer, as its file says.</param>
    public MotionRun? Play(string motion, bool? loops = null)
    {
        if (Make(motion, loops) is not { } run)
            return null;
        _queued.Clear();
        _startedAt = Animations.Pictures;
        Begin(run);
        return run;
    }

    /// <summary>Lets a motion follow the last one. A loop before it ends with its round.</summary>
    public MotionRun? Queue(string motion, bool? loops = null)
    {
        if (Current == null)
            return Play(motion, loops);
        if (Make(motion, loops) is not { } run)
            return null;
        _queued.Add(run);
        return run;
    }

    /// <summary>Takes a waiting motion out again.</summary>
    public void Remove(MotionRun queued) => _queued.Remove(queued);

    /// <summary>Ends all without a word; the figure keeps its pose.</summary>
    public void Clear()
    {
        Current = null;
        _queued.Clear();
    }

    internal void Advance(float time)
    {
        // Until a picture has shown a motion's beginning, no time passes for it.
        if (_startedAt == Animations.Pictures)
            time = 0;
        for (var round = 0; Current is { } run && run.Advance(ref time) && round < MostRoundsInOneFrame; round++)
        {
            run.TellEnd();
            if (Current != run || !run.IsOver)
                return;
            if (_queued.Count > 0)
            {
                var next = _queued[0];
                _queued.RemoveAt(0);
                Begin(next);
            }
            else if (run.Loops)
                run.BeginRound();
        }
    }

    private MotionRun? Make(string motion, bool? loops)
    {
        if (_figure.Skeleton?.FindMotion(motion) is { } found)
            return new MotionRun(_figure, found, loops ?? found.Clip.Loops);
        Log.Warning($"{_figure} knows no motion '{motion}'.");
        return null;
    }

    private void Begin(MotionRun run)
    {
        Current = run;
        _figure.StartMixing();
        _figure.Refresh();
        if (!run.Loops || !run.Motion.Clip.IsApart)
            return;
        _share = (_share + GoldenShare) % 1;
        run.Time = run.Length * _share;
    }
}
