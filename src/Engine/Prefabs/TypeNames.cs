using System.Reflection;

namespace Orvel.Engine;

/// <summary>Finds the components and data records of engine and game by the names that files call them by.</summary>
internal static class TypeNames
{
    private static readonly Lock Gate = new();
    private static readonly HashSet<Assembly> Read = [];
    private static readonly Dictionary<string, List<Type>> ByName = new(StringComparer.Ordinal);
    private static readonly Dictionary<Type, Type> Stands = [];

    /// <summary>A component by its name; one whose name exists twice by the end of its full name, "Match.ResultView".</summary>
    public static Type? FindComponent(string name) => Find(name, static x => x.IsAssignableTo(typeof(Component)));

    public static Type? FindRecord(string name) => Find(name, static x => !x.IsAssignableTo(typeof(Component)) && Records.IsRecord(x));

    /// <summary>The component that files get where they ask for this one by the word of an element.</summary>
    public static Type InUse(Type component)
    {
        lock (Gate)
        {
            ReadNewAssemblies();
            return Stands.GetValueOrDefault(component, component);
        }
    }

    public static IEnumerable<string> Components() => All(static x => x.IsAssignableTo(typeof(Component)));

    public static IEnumerable<string> AllRecords() => All(static x => !x.IsAssignableTo(typeof(Component)));

    private static Type? Find(string name, Func<Type, bool> fits)
    {
        lock (Gate)
        {
            ReadNewAssemblies();
            var last = name[(name.LastIndexOf('.') + 1)..];
            if (!ByName.TryGetValue(last, out var types))
                return null;
            var fitting = types.Where(x => fits(x) && $".{x.FullName!.Replace('+', '.')}".EndsWith($".{name}", StringComparison.Ordinal)).ToList();
            return fitting.Count < 2 ? fitting.FirstOrDefault() : throw new AmbiguousMatchException(
                $"There are several called {name}: {string.Join(", ", fitting.Select(static x => x.FullName))}. Write more of the name.");
        }
    }

    private static List<string> All(Func<Type, bool> fits)
    {
        lock (Gate)
            return [.. ByName.Where(x => x.Value.Any(fits)).Select(static x => x.Key)];
    }

    private static void ReadNewAssemblies()
    {
        var engine = typeof(Component).Assembly;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly.IsDynamic || !Read.Add(assembly) || (assembly != engine && !Uses(assembly, engine)))
                continue;
            foreach (var type in assembly.GetTypes())
                if (!type.IsAbstract && !type.IsInterface && type.Name[0] != '<')
                    Add(type);
        }
    }

    private static void Add(Type type)
    {
        (ByName.TryGetValue(type.Name, out var types) ? types : ByName[type.Name] = []).Add(type);
        if (type.IsAssignableTo(typeof(Component)) && type.IsDefined(typeof(StandsForBaseAttribute), inherit: false))
            Stands[type.BaseType!] = type;
    }

    private static bool Uses(Assembly assembly, Assembly engine)
    {
        if (assembly.FullName!.StartsWith("System.", StringComparison.Ordinal) || assembly.FullName.StartsWith("Microsoft.", StringComparison.Ordinal))
            return false;
        var name = engine.GetName().Name;
        return Array.Exists(assembly.GetReferencedAssemblies(), x => x.Name == name);
    }
}
