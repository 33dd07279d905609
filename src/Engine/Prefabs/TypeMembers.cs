/*
 * Builds, once per type, the table of members that files can fill, and finds methods for signals.
 * Of is the only way to an instance: it looks in the shared cache under a lock and runs the
 * constructor on a miss. The constructor walks from the type up through its bases, and Add enters
 * what each level declares. Find reads that table, while Method and Methods go through reflection
 * on each call.
 */
using System.Collections;
using System.Reflection;

namespace Orvel.Engine;

/// <summary>What files can fill of a type: its fields and settable properties, private and inherited ones included.</summary>
internal sealed class TypeMembers
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Dictionary<Type, TypeMembers> Known = [];

    private readonly Dictionary<string, Member> _byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly Type _type;
    private readonly bool _hasQuestions;

    private TypeMembers(Type type)
    {
        _type = type;
        // The most derived type comes first and TryAdd keeps the first entry, so a member hides
        // one of the same name in a base. The walk stops before Component, of whose own members
        // only IsOn is added below.
        for (var at = type; at != null && at != typeof(Component) && at != typeof(object) && at != typeof(ValueType); at = at.BaseType)
            Add(at);
        if (type.IsAssignableTo(typeof(Component)))
            _byName.TryAdd(nameof(Component.IsOn), new Member(typeof(Component).GetProperty(nameof(Component.IsOn))!, null));
        _hasQuestions = _byName.Keys.Any(static x => x.StartsWith("Is", StringComparison.Ordinal));
        All = [.. _byName.Values];
        Copied = [.. All.Where(static x => x.IsCopied)];
    }

    public Member[] All { get; }

    public Member[] Copied { get; }

    public IEnumerable<string> Names => _byName.Keys;

    public static TypeMembers Of(Type type)
    {
        lock (Known)
            return Known.TryGetValue(type, out var members) ? members : Known[type] = new TypeMembers(type);
    }

    /// <summary>Case makes no difference, and "touchable" finds IsTouchable.</summary>
    public Member? Find(string name) => _byName.GetValueOrDefault(name) ?? (_hasQuestions ? _byName.GetValueOrDefault($"Is{name}") : null);

    /// <summary>A method that a signal can call: nothing or one value goes in.</summary>
    public MethodInfo? Method(string name)
    {
        // Here case counts, unlike in Find, and the walk includes Component.
        for (var at = _type; at != null && at != typeof(object); at = at.BaseType)
            foreach (var method in at.GetMethods(Own))
                if (method.Name == name && method.GetParameters().Length <= 1 && !method.IsGenericMethodDefinition)
                    return method;
        return null;
    }

    /// <summary>To call a routine only makes it, and behind a file nobody runs it.</summary>
    public static string? FaultOf(MethodInfo called) => called.ReturnType == typeof(IEnumerator)
        ? $"'{called.Name}' is a routine, which would never begin: name a method that gives it to Start."
        : null;

    /// <summary>All that files can call.</summary>
    public IEnumerable<MethodInfo> Methods()
    {
        for (var at = _type; at != null && at != typeof(Component) && at != typeof(object); at = at.BaseType)
            foreach (var method in at.GetMethods(Own))
                if (!method.IsSpecialName && method.GetParameters().Length <= 1)
                    yield return method;
    }

    private void Add(Type type)
    {
        var fields = type.GetFields(Own);
        // A property without a setter counts only if its value can be filled in place. Properties
        // go in before the fields of the same type and win where names differ only in case.
        foreach (var property in type.GetProperties(Own))
            if (property.GetIndexParameters().Length == 0 && property.CanRead && (property.CanWrite || IsFilled(property.PropertyType)))
                _byName.TryAdd(property.Name, new Member(property, Behind(property, fields)));
        // Names that begin with '<' include the hidden fields of automatic properties, which are
        // reached through the property.
        foreach (var field in fields)
            if (field.Name[0] != '<' && !field.FieldType.IsAssignableTo(typeof(Delegate)))
                _byName.TryAdd(field.Name, new Member(field));
    }

    /// <summary>
    /// An array is an IList too, but can't grow.
    /// </summary>
    private static bool IsFilled(Type type) => type.IsAssignableTo(typeof(SignalBase)) || type.IsAssignableTo(typeof(IList)) && !type.IsArray;

    private static FieldInfo? Behind(PropertyInfo property, FieldInfo[] fields)
    {
        // For Title the two names are '<Title>k__BackingField' and '_title'. The second must also
        // have the property's type, though an int? may stand behind an int.
        var plain = $"<{property.Name}>k__BackingField";
        var own = $"_{char.ToLowerInvariant(property.Name[0])}{property.Name[1..]}";
        foreach (var field in fields)
            if (field.Name == plain || (field.Name == own && (Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType) == property.PropertyType))
                return field;
        return null;
    }
}
