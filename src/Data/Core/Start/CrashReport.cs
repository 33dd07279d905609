using System.Collections.Concurrent;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Notes errors that nobody has caught, with what the screens say of the moment.</summary>
public static class CrashReport
{
    private static readonly LocalLog File = new("errors.log");
    private static readonly Dictionary<string, Func<string>> Sections = [];
    private static readonly ConcurrentDictionary<string, bool> Noted = [];

    public static void Start()
    {
        Errors.Raised -= Write;
        Errors.Raised += Write;
    }

    /// <summary>Adds a part to all later reports; it is asked when there is something to report.</summary>
    public static void AddSection(string name, Func<string> text) => Sections[name] = text;

    public static void RemoveSection(string name) => Sections.Remove(name);

    /// <summary>Notes something that is wrong but keeps nobody from playing; once in a run.</summary>
    public static void Note(string fault)
    {
        if (Noted.TryAdd(fault, true))
            File.Add($"{Device.Version} {fault}");
    }

    private static void Write(string owner, Exception error) =>
        File.Add($"{Device.Version} {owner}: {error}\n{string.Concat(Sections.Select(static x => $"[{x.Key}]\n{x.Value()}\n"))}");
}
