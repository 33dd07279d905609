/*
 * Groups components by the frame callbacks their type overrides and calls them pass by pass.
 * Component.Enter asks KindsOf, then registers the component in one list per kind, so a pass
 * visits only those that override its callback. The fixed, frame and late passes skip components
 * that FirstFrames has not started. Graveyard calls ForgetGone once ended components have had
 * their destroyed callbacks.
 */
using System.Reflection;

namespace Orvel.Engine;

/// <summary>Runs the frame callbacks of all components, each kind in the order in which the components were made.</summary>
internal static class Callbacks
{
    private static readonly Dictionary<Type, CallbackKinds> KindsByType = [];
    private static readonly List<Component> Fixed = [], Frame = [], Late = [], Paused = [];
    private static List<Component> _waiting = [], _starting = [];
    private static long _serial;

    public static long NextSerial() => ++_serial;

    public static CallbackKinds KindsOf(Type type)
    {
        // Reflection runs once per type. On a miss kinds is None, so flags add up from zero:
        // overriding OnFrame and OnLateFrame gives 2 | 4 = 6.
        if (KindsByType.TryGetValue(type, out var kinds))
            return kinds;
        if (Overrides(type, "OnFixedStep")) kinds |= CallbackKinds.Fixed;
        if (Overrides(type, "OnFrame")) kinds |= CallbackKinds.Frame;
        if (Overrides(type, "OnLateFrame")) kinds |= CallbackKinds.Late;
        if (Overrides(type, "OnPaused")) kinds |= CallbackKinds.Paused;
        return KindsByType[type] = kinds;
    }

    public static void Register(Component component)
    {
        var kinds = component.Kinds;
        if ((kinds & CallbackKinds.Fixed) != 0) Fixed.Add(component);
        if ((kinds & CallbackKinds.Frame) != 0) Frame.Add(component);
        if ((kinds & CallbackKinds.Late) != 0) Late.Add(component);
        if ((kinds & CallbackKinds.Paused) != 0) Paused.Add(component);
    }

    /// <summary>A component has become active and waits for its first frame.</summary>
    public static void AwaitFirstFrame(Component component) => _waiting.Add(component);

    /// <summary>What a first-frame callback makes gets its own before this returns: nothing may be drawn without it.</summary>
    public static void FirstFrames()
    {
        // The lists swap so that a callback can add to _waiting while _starting is walked; rounds
        // go on until one adds nothing.
        while (_waiting.Count > 0)
        {
            (_waiting, _starting) = (_starting, _waiting);
            // Serials restore the order of making, whatever order the components were activated
            // in.
            _starting.Sort(static (a, b) => a.Serial.CompareTo(b.Serial));
            foreach (var component in _starting)
            {
                // A component listed twice starts once; one switched off since is dropped and
                // needs a new AwaitFirstFrame.
                if (!component.IsAwake || component.HasStarted)
                    continue;
                component.HasStarted = true;
                component.TellFirstFrame();
            }
            _starting.Clear();
        }
    }

    public static void FixedSteps()
    {
        // The count is taken anew for each step, so what a callback registers waits at least until
        // the next one.
        while (Clock.TakeFixedStep())
            for (int i = 0, count = Fixed.Count; i < count; i++)
                if (IsRunning(Fixed[i]))
                    Fixed[i].TellFixedStep();
    }

    public static void Frames()
    {
        for (int i = 0, count = Frame.Count; i < count; i++)
            if (IsRunning(Frame[i]))
                Frame[i].TellFrame();
    }

    public static void LateFrames()
    {
        for (int i = 0, count = Late.Count; i < count; i++)
            if (IsRunning(Late[i]))
                Late[i].TellLateFrame();
    }

    /// <summary>The window was minimised or came back.</summary>
    public static void Pause(bool paused)
    {
        // HasStarted is not asked, so a component still before its first frame is told too.
        foreach (var component in Paused.ToArray())
            if (component.IsAwake)
                component.TellPaused(paused);
    }

    public static void ForgetGone()
    {
        Fixed.RemoveAll(static x => x.IsGone);
        Frame.RemoveAll(static x => x.IsGone);
        Late.RemoveAll(static x => x.IsGone);
        Paused.RemoveAll(static x => x.IsGone);
    }

    public static void Reset()
    {
        Fixed.Clear();
        Frame.Clear();
        Late.Clear();
        Paused.Clear();
        _waiting.Clear();
    }

    private static bool IsRunning(Component component) => component is { IsAwake: true, HasStarted: true };

    /// <summary>
    /// The lookup finds the most derived version, so an override inherited from a class in between
    /// counts. An overload of the same name would make it ambiguous and throw.
    /// </summary>
    private static bool Overrides(Type type, string name) =>
        type.GetMethod(name, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!.DeclaringType != typeof(Component);
}
