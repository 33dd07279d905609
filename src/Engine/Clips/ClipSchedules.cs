using System.Globalization;

namespace Orvel.Engine;

/// <summary>
/// The schedules of all clips that carry rules, from one table: clip, prefab, component, event, argument, time. The event
/// "end" is the length. The rows of the clip "any" are those of all clips of a component that have none of their own.
/// </summary>
internal static class ClipSchedules
{
    public const string File = "clip_schedules.csv";

    private const string Any = "any", End = "end";

    private static Dictionary<string, ClipSchedule>? _known;

    private static Dictionary<string, ClipSchedule> Known => _known ??= Read();

    public static IEnumerable<ClipEvent> AllEvents => Known.Values.SelectMany(static x => x.Events);

    public static ClipSchedule? Find(string clip) => Known.GetValueOrDefault(clip);

    /// <summary>For a clip that is played on an object.</summary>
    public static ClipSchedule? Find(string clip, SceneObject player) => Find(clip) ?? FindAny(player);

    private static ClipSchedule? FindAny(SceneObject player)
    {
        foreach (var component in player.Components)
            for (var type = component.GetType(); type != typeof(Component); type = type.BaseType!)
                if (Known.TryGetValue(KeyOfAny(type.Name), out var schedule))
                    return schedule;
        return null;
    }

    public static void Forget() => _known = null;

    private static string KeyOfAny(string component) => $"{Any} {component}";

    private static Dictionary<string, ClipSchedule> Read()
    {
        if (Resources.Texts.Find(File) is not { } source)
            return [];
        var known = new Dictionary<string, ClipSchedule>();
        var rows = source.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Skip(1).Select(static x => x.Split(','));
        foreach (var clip in rows.GroupBy(static x => x[0] == Any ? KeyOfAny(x[2]) : x[0]))
        {
            var events = clip.Select(static x => new ClipEvent(float.Parse(x[5], CultureInfo.InvariantCulture), x[3], x[4] == "" ? null : x[4])).ToList();
            known[clip.Key] = new ClipSchedule(clip.First()[2], events.Max(static x => x.Time),
                [.. events.Where(static x => x.Method != End).OrderBy(static x => x.Time)]);
        }
        return known;
    }
}
