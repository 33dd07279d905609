/*
 * Plays a motion on a character's skeleton for some rounds, in an endless loop, or goes back to
 * the motion first noted for it. Run reads the options and settles the name; a finite number of
 * rounds goes to Play, a coroutine that waits for the last round and then returns to idle unless
 * told to continue. Skip uses the figure that Run has stored.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Somebody on the stage moves, and then stands there as before.</summary>
internal sealed class AdvPlaySkeletonMotion(StoryRow row) : StoryCommand(row)
{
    private const string Idle = "idle", Parameter = "param=", WrongTruth = "の値は無効ですtrueかfalseで入力してください:";

    private Figure? _figure;

    public override IEnumerator? Run(StoryEngine engine)
    {
        if (engine.Stage.Find(Row.Arg(1)) is not { Figure: { Skeleton: not null } figure })
            return null;
        _figure = figure;
        var (rounds, isContinued, isReset) = (1, false, false);
        new StoryOptions()
            .Number("loop", count => rounds = (int)count)
            .Truth("continue", isSet => isContinued = isSet, WrongTruth)
            .Truth("reset", isSet => isReset = isSet, WrongTruth)
            .Read(Row.Arg(3));
        // TryAdd leaves an existing entry alone, so later rows do not overwrite the motion that a
        // reset returns to. It must come before anything new is played.
        engine.FirstMotions.TryAdd(figure.Skeleton, figure.Playing?.Name ?? Idle);
        var motion = isReset ? engine.FirstMotions[figure.Skeleton] : FindMotion(engine);
        if (!figure.HasMotion(motion))
        {
            Log.Error($"「{Row.Arg(1)}」のSkeletonにスケルトンモーション「{motion}」は存在しません。");
            return null;
        }
        if (isReset || rounds == 0)
        {
            Add(figure, motion, loops: true);
            return null;
        }
        return Play(figure, motion, rounds, isContinued);
    }

    /// <summary>A motion that repeats gives way at once; any other is finished first.</summary>
    private static MotionRun? Add(Figure figure, string motion, bool loops) =>
        figure.Playing is { Loops: false, IsOver: false } ? figure.Queue(motion, loops) : figure.Play(motion, loops);

    private static IEnumerator Play(Figure figure, string motion, int rounds, bool isContinued)
    {
        // With three rounds, the first cuts in on a looping motion or queues behind one that is
        // not over; the others queue after it, and last ends as the third.
        MotionRun? last = null;
        for (var i = 0; i < rounds; i++)
            last = Add(figure, motion, loops: false);
        while (last is { IsOver: false } && figure.IsAlive())
            yield return null;
        // If another motion has taken over meanwhile, it is no longer last that plays, and idle
        // must not cut it off.
        if (!isContinued && figure.IsAlive() && figure.Playing == last)
            figure.Play(Idle, loops: true);
    }

    public override void Skip(StoryEngine engine) => _figure?.Play(Idle, loops: true);

    private string FindMotion(StoryEngine engine)
    {
        var written = Row.Arg(2);
        // A cell of param=mood takes the motion's name from the parameter mood; if that is empty,
        // the cell itself serves as the name.
        return written.Contains(Parameter, StringComparison.Ordinal) && engine.Parameters.Text(written.Replace(Parameter, "", StringComparison.Ordinal)) is not "" and var motion
            ? motion
            : written;
    }
}
