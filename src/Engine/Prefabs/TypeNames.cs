/*
 * Keeps an index from simple type names to the assemblies and full names where they occur. Each
 * query takes the gate and first reads the assemblies that have appeared since the last one,
 * together with the 'Orvel.' assemblies they refer to. The index loads a type only when a query
 * asks for its name or for all, or when it is marked to stand for its base. Find then filters by
 * kind and by the rest of the name.
 */
using System.Reflection;
using System.Reflection.Metadata;

namespace Orvel.Engine;

/// <summary>
/// Finds the components and data records of engine and game by the names that files call them by. The names are read from the
/// metadata of the assemblies: to load thousands of types for the few that a screen needs would cost more than the screen.
/// </summary>
internal static class TypeNames
{
    /// <summary>
    /// Guards the three collections below, which are only touched while it is held.
    /// </summary>
    private static readonly Lock Gate = new();
    /// <summary>
    /// Also holds assemblies that don't use the engine, so they are not examined again.
    /// </summary>
    private static readonly HashSet<Assembly> Read = [];
    private static readonly Dictionary<string, List<(Assembly Assembly, string FullName)>> ByName = new(StringComparer.Ordinal);
    private static readonly Dictionary<Type, Type> Stands = [];

    /// <summary>A component by its name; one whose name exists twice by the end of its full name, "Match.ResultView".</summary>
    public static Type? FindComponent(string name) => Find(name, IsComponent);

    public static Type? FindRecord(string name) => Find(name, IsRecord);

    /// <summary>The component that files get where they ask for this one by the word of an element.</summary>
    public static Type InUse(Type component)
    {
        lock (Gate)
        {
            ReadNewAssemblies();
            return Stands.GetValueOrDefault(component, component);
        }
    }

    public static IEnumerable<string> Components() => AllComponents().Select(static x => x.Name);

    public static IEnumerable<string> AllRecords() => All(IsRecord).Select(static x => x.Name);

    public static IEnumerable<Type> AllComponents() => All(IsComponent);

    private static bool IsComponent(Type x) => !x.IsAbstract && x.IsAssignableTo(typeof(Component));

    private static bool IsRecord(Type x) => !x.IsAssignableTo(typeof(Component)) && Records.IsRecord(x);

    private static Type? Find(string name, Func<Type, bool> fits)
    {
        // 'Match.ResultView' is looked up as 'ResultView', then the full name must end in
        // '.Match.ResultView'. The dot put before both keeps 'Rematch.ResultView' out, and '+'
        // becomes '.' so that nested types are written with dots.
        var found = Types(name[(name.LastIndexOf('.') + 1)..])
            .Where(x => fits(x) && $".{x.FullName!.Replace('+', '.')}".EndsWith($".{name}", StringComparison.Ordinal)).ToList();
        return found.Count < 2 ? found.FirstOrDefault() : throw new AmbiguousMatchException(
            $"There are several called {name}: {string.Join(", ", found.Select(static x => x.FullName))}. Write more of the name.");
    }

    private static List<Type> Types(string name)
    {
        lock (Gate)
        {
            ReadNewAssemblies();
            return ByName.TryGetValue(name, out var places) ? places.ConvertAll(static x => x.Assembly.GetType(x.FullName)!) : [];
        }
    }

    /// <summary>
    /// Loads each type in the index, which costs far more than a lookup by name.
    /// </summary>
    private static List<Type> All(Func<Type, bool> fits)
    {
        lock (Gate)
        {
            ReadNewAssemblies();
            return [.. ByName.Values.SelectMany(static x => x).Select(static x => x.Assembly.GetType(x.FullName)!).Where(fits)];
        }
    }

    private static void ReadNewAssemblies()
    {
        var engine = typeof(Component).Assembly;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            ReadWithFloors(assembly, engine);
    }

    /// <summary>The floors that a program stands on may not be loaded yet, since nothing of them has run.</summary>
    private static void ReadWithFloors(Assembly assembly, Assembly engine)
    {
        // Add has to come before the recursion: it marks the assembly as seen, so one that is met
        // again by another path is read only once.
        if (assembly.IsDynamic || !Read.Add(assembly) || assembly != engine && !Uses(assembly, engine))
            return;
        ReadNames(assembly);
        foreach (var floor in assembly.GetReferencedAssemblies())
            if (floor.Name!.StartsWith("Orvel.", StringComparison.Ordinal))
                ReadWithFloors(Assembly.Load(floor), engine);
    }

    private static unsafe void ReadNames(Assembly assembly)
    {
        // The reader works on the assembly's own memory through this pointer, so it isn't kept
        // beyond the method.
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            return;
        var metadata = new MetadataReader(start, length);
        foreach (var handle in metadata.TypeDefinitions)
        {
            var type = metadata.GetTypeDefinition(handle);
            var name = metadata.GetString(type.Name);
            if (name[0] == '<')
                continue;
            var fullName = FullName(metadata, type);
            (ByName.TryGetValue(name, out var places) ? places : ByName[name] = []).Add((assembly, fullName));
            // Only marked types are loaded here. The key is the direct base; if two stand for the
            // same one, the one read later wins.
            if (StandsForBase(metadata, type) && assembly.GetType(fullName) is { } standing)
                Stands[standing.BaseType!] = standing;
        }
    }

    private static bool StandsForBase(MetadataReader metadata, TypeDefinition type)
    {
        // The mark is recognized in the metadata by its simple name. Only a constructor referred
        // to in another assembly fits, so the mark counts outside the assembly that defines the
        // attribute.
        foreach (var handle in type.GetCustomAttributes())
            if (metadata.GetCustomAttribute(handle).Constructor is { Kind: HandleKind.MemberReference } constructor
                && metadata.GetMemberReference((MemberReferenceHandle)constructor).Parent is { Kind: HandleKind.TypeReference } attribute
                && metadata.StringComparer.Equals(metadata.GetTypeReference((TypeReferenceHandle)attribute).Name, nameof(StandsForBaseAttribute)))
                return true;
        return false;
    }

    private static string FullName(MetadataReader metadata, TypeDefinition type)
    {
        var name = metadata.GetString(type.Name);
        // The outer name is built first: Row inside Match.ResultView gives 'Match.ResultView+Row',
        // the form that Assembly.GetType expects.
        if (type.GetDeclaringType() is { IsNil: false } around)
            return $"{FullName(metadata, metadata.GetTypeDefinition(around))}+{name}";
        return type.Namespace.IsNil ? name : $"{metadata.GetString(type.Namespace)}.{name}";
    }

    private static bool Uses(Assembly assembly, Assembly engine)
    {
        // Platform assemblies are turned away by name, before their references are read.
        if (assembly.FullName!.StartsWith("System.", StringComparison.Ordinal) || assembly.FullName.StartsWith("Microsoft.", StringComparison.Ordinal))
            return false;
        var name = engine.GetName().Name;
        return Array.Exists(assembly.GetReferencedAssemblies(), x => x.Name == name);
    }
}
