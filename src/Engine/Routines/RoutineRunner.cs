/*
 * Keeps running routines in one list, which Step and EndFrame divide between them by
 * WaitsForEndOfFrame.
 */
namespace Orvel.Engine;

/// <summary>Steps all routines once a frame, in the order of their start.</summary>
internal static class RoutineRunner
{
    private static readonly List<Routine> Running = [];

    public static void Add(Routine routine)
    {
        // Listed before its first step, so routines started within that step come after it.
        Running.Add(routine);
        routine.Step();
    }

    public static void Step()
    {
        // The count is fixed beforehand, since routines added meanwhile have already had their
        // first step in Add.
        for (int i = 0, count = Running.Count; i < count; i++)
            if (!Running[i].WaitsForEndOfFrame)
                Running[i].Step();
        Running.RemoveAll(static x => x.IsOver);
    }

    public static void EndFrame()
    {
        for (int i = 0, count = Running.Count; i < count; i++)
            if (Running[i].WaitsForEndOfFrame)
                Running[i].Step(isSecond: true);
    }

    public static void Reset() => Running.Clear();
}
