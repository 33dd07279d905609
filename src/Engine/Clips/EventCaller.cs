using System.Globalization;
using System.Reflection;

namespace Orvel.Engine;

/// <summary>Calls the methods that the events of clips name.</summary>
internal static class EventCaller
{
    private static readonly Dictionary<(Type, string), MethodInfo?> Methods = [];

    /// <summary>Of all components that there are: only the build has the time to ask.</summary>
    private static readonly Lazy<ILookup<string, MethodInfo>> AllMethods = new(static () =>
        TypeNames.AllComponents().SelectMany(static x => TypeMembers.Of(x).Methods()).ToLookup(static x => x.Name));

    /// <summary>Calls every method of that name on the object. False when there is none.</summary>
    public static bool Call(SceneObject x, ClipEvent happened)
    {
        var isHeard = false;
        foreach (var component in x.Components.ToArray())
        {
            if (Find(component.GetType(), happened.Method) is not { } method)
                continue;
            isHeard = true;
            Call(component, method, happened.Argument);
        }
        return isHeard;
    }

    /// <summary>Calls on the object or, where it lacks the component that the event is for, on the nearest object above or below that has it.</summary>
    public static void CallSurely(SceneObject x, ClipEvent happened, string component)
    {
        if (Call(x, happened))
            return;
        for (var at = x.Parent; at != null; at = at.Parent)
            if (Has(at, component) && Call(at, happened))
                return;
        if (x.WithAllBelow().FirstOrDefault(below => Has(below, component)) is not { } receiver || !Call(receiver, happened))
            Log.Warning($"Nothing near '{x.Path}' hears the event {happened.Method}, which is for {component}.");
    }

    /// <summary>What is wrong with an event. Which component hears it is known only in play, so another method of that name excuses it.</summary>
    public static string? FaultOf(ClipEvent named) =>
        AllMethods.Value[named.Method].Select(TypeMembers.FaultOf).Distinct().ToList() is [var fault] ? fault : null;

    private static bool Has(SceneObject x, string component)
    {
        foreach (var own in x.Components)
            if (own.GetType().Name == component)
                return true;
        return false;
    }

    private static void Call(Component component, MethodInfo method, string? argument)
    {
        try
        {
            var takes = method.GetParameters();
            method.Invoke(component, BindingFlags.DoNotWrapExceptions, null, takes.Length == 0 ? null : [Convert(argument, takes[0].ParameterType)], null);
        }
        catch (Exception error) { Errors.Report(component.ToString(), error); }
    }

    private static object? Convert(string? argument, Type type) =>
        argument == null ? (type.IsValueType ? Activator.CreateInstance(type) : null)
        : type.IsEnum ? Enum.Parse(type, argument)
        : type == typeof(bool) ? argument is "1" or "true" or "yes"
        : System.Convert.ChangeType(argument, type, CultureInfo.InvariantCulture);

    private static MethodInfo? Find(Type type, string name) =>
        Methods.TryGetValue((type, name), out var known) ? known : Methods[(type, name)] = TypeMembers.Of(type).Method(name);
}
