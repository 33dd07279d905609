/*
 * Duplicates a SceneObject tree in two passes that share one map from originals to copies.
 * MakeObjects walks the tree, creates each object with a fresh twin of each component, and records
 * them in the map. Then CopyFields fills the twins, sending values through Carry, which looks
 * scene references up in that map. The fields wait because a component may refer to an object that
 * is visited later.
 */
using System.Collections;
using System.Reflection;

namespace Orvel.Engine;

/// <summary>Copies a tree of objects: first all objects and components, then their fields, so that references inside point into the copy.</summary>
internal sealed class Copier
{
    /// <summary>
    /// MemberwiseClone is protected, hence the reflection; it runs no constructor, so a record
    /// needs no parameterless one to be copied.
    /// </summary>
    private static readonly Func<object, object> Clone =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    private static readonly Dictionary<Type, FieldInfo[]> ReferringFields = [];

    private readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);
    private readonly List<(Component From, Component To)> _components = [];

    /// <summary>Copies without bringing anything to life.</summary>
    public static SceneObject CopyTree(SceneObject original, SceneObject? parent) => new Copier().Copy(original, parent);

    private SceneObject Copy(SceneObject original, SceneObject? parent)
    {
        var copy = MakeObjects(original, parent);
        foreach (var (from, to) in _components)
            CopyFields(from, to);
        return copy;
    }

    private SceneObject MakeObjects(SceneObject original, SceneObject? parent)
    {
        var copy = new SceneObject(original.Name, parent, original.Rectangle != null)
        {
            IsOn = original.IsOn,
            Angle = original.Angle,
            Scale = original.Scale,
            Depth = original.Depth,
        };
        // What names no layer belongs to that of its new surroundings, like any other new object.
        if (original.Layer != default)
            copy.Layer = original.Layer;
        if (original.Rectangle is { } rectangle)
        {
            // The constructor was told to make a rectangle, so there is one to fill; it is mapped
            // because fields may refer to it.
            copy.Rectangle!.CopyFrom(rectangle);
            _copies[rectangle] = copy.Rectangle;
        }
        else
            copy.Position = original.Position;
        _copies[original] = copy;
        foreach (var component in original.Components)
        {
            // A private parameterless constructor will do, but a component type with none at all
            // throws here.
            var twin = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            copy.Attach(twin);
            _copies[component] = twin;
            _components.Add((component, twin));
        }
        foreach (var child in original.Children)
            MakeObjects(child, copy);
        return copy;
    }

    private void CopyFields(Component from, Component to)
    {
        to.IsOn = from.IsOn;
        to.Filled = from.Filled;
        foreach (var member in TypeMembers.Of(from.GetType()).Copied)
            CopyField(member, from, to);
        // Skips what the loop above has handled: a second pass would append the items of a
        // get-only list twice.
        foreach (var member in from.Filled)
            if (!member.IsCopied)
                CopyField(member, from, to);
    }

    private void CopyField(Member member, Component from, Component to)
    {
        var value = member.Get(from);
        // The twin keeps its own signal and only gains bindings; a settable member is replaced; a
        // get-only list is appended to, after whatever the twin's constructor put there.
        if (value is SignalBase signal)
            CopyBindings(signal, (SignalBase)member.Get(to)!);
        else if (member.CanBeSet)
            member.Set(to, Carry(value));
        else if (value is IList items && member.Get(to) is IList list)
            foreach (var item in items)
                list.Add(Carry(item));
    }

    private void CopyBindings(SignalBase from, SignalBase to)
    {
        if (from.Bindings == null)
            return;
        // A target outside the tree has no copy, so its binding is shared and still calls the
        // outside component.
        foreach (var binding in from.Bindings)
            to.Bind(_copies.TryGetValue(binding.Target, out var target) ? binding.To((Component)target) : binding);
    }

    /// <summary>What stands in the copy for a value: the same for plain values and things outside, a copy for lists and records.</summary>
    private object? Carry(object? value)
    {
        if (value is null or string || value.GetType() is { IsPrimitive: true } or { IsEnum: true })
            return value;
        if (value is SceneObject or Component or Rectangle)
            return _copies.GetValueOrDefault(value, value);
        if (value is Array array)
            return CarryArray(array);
        var type = value.GetType();
        if (value is IList list && ValueReader.ItemType(type) != null)
            return CarryList(list);
        return Records.IsRecord(type) ? CarryRecord(value, type) : value;
    }

    private Array CarryArray(Array array)
    {
        // The clone is shallow, so elements that are not primitive are carried one by one: a
        // Vector2[][] with two pieces gets two new inner arrays.
        var copy = (Array)array.Clone();
        if (!array.GetType().GetElementType()!.IsPrimitive)
            for (var i = 0; i < copy.Length; i++)
                copy.SetValue(Carry(array.GetValue(i)), i);
        return copy;
    }

    private IList CarryList(IList list)
    {
        var copy = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list)
            copy.Add(Carry(item));
        return copy;
    }

    private object CarryRecord(object record, Type type)
    {
        var fields = FieldsThatRefer(type);
        // A value record without referring fields is copied by assignment anyway; a class record
        // is cloned even then, so that two components do not share it.
        if (fields.Length == 0 && Records.IsValue(type))
            return record;
        var copy = Clone(record);
        foreach (var field in fields)
            field.SetValue(copy, Carry(field.GetValue(record)));
        return copy;
    }

    private static FieldInfo[] FieldsThatRefer(Type type)
    {
        if (ReferringFields.TryGetValue(type, out var known))
            return known;
        ReferringFields[type] = [];
        var fields = new List<FieldInfo>();
        // Private fields of base types are not reported for a derived type, so each level is asked
        // for its own.
        for (var at = type; at != null; at = at.BaseType)
            foreach (var field in at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (Refers(field.FieldType))
                    fields.Add(field);
        return ReferringFields[type] = [.. fields];
    }

    /// <summary>
    /// Battery, an int and a bool, gives false.
    /// </summary>
    private static bool Refers(Type type) =>
        type != typeof(string) && !type.IsPrimitive && !type.IsEnum
        && (!type.IsValueType || Records.IsRecord(type) && FieldsThatRefer(type).Length > 0);
}
