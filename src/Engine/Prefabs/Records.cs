using System.Reflection;

namespace Orvel.Engine;

/// <summary>
/// Plain data inside a component: structures, classes of the engine, and classes of the game that are marked
/// [Serializable]. Files fill their members by name, and each copy of a component gets its own.
/// </summary>
internal static class Records
{
    private static readonly Dictionary<Type, bool> Known = [];

    public static bool IsRecord(Type type)
    {
        lock (Known)
            return Known.TryGetValue(type, out var known) ? known : Known[type] = Find(type);
    }

    /// <summary>Immutable ones are shared and never changed in place.</summary>
    public static bool IsValue(Type type) => type.IsValueType || type.GetMethod("<Clone>$") != null;

    public static object Make(Type type) =>
        Activator.CreateInstance(type, nonPublic: true) ?? throw new InvalidOperationException($"{type.Name} cannot be made.");

    private static bool Find(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type.IsArray || type.IsAbstract || type == typeof(string) || type.IsAssignableTo(typeof(Delegate)))
            return false;
        if (type.IsValueType)
            return true;
        var isMarked = type.IsDefined(typeof(SerializableAttribute)) && type.Namespace?.StartsWith("System", StringComparison.Ordinal) != true;
        if (type.IsAssignableTo(typeof(Component)) || type.IsAssignableTo(typeof(System.Collections.IEnumerable)) && !isMarked)
            return false;
        var hasMaker = type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) != null;
        return hasMaker && (isMarked || type.Assembly == typeof(Component).Assembly);
    }
}
