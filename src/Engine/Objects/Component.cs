using System.Collections;

namespace Orvel.Engine;

/// <summary>
/// What makes an object do something. Override the callbacks that you need; the engine calls no others.
/// Everything below runs on the main thread.
/// </summary>
public abstract class Component
{
    private bool _isOn = true;
    private List<Routine>? _routines;

    /// <summary>The object that carries this component.</summary>
    public SceneObject Object { get; private set; } = null!;

    /// <summary>The component's own switch; its object stays active.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            if (Object is { IsInWorld: true })
                Birth.Refresh(this);
        }
    }

    /// <summary>On, on an active object.</summary>
    public bool IsActive => _isOn && !IsEnding && Object.IsActive;

    /// <summary>Cancelled when the object ends.</summary>
    public CancellationToken EndToken => Object.End.Token;

    internal CallbackKinds Kinds { get; private set; }

    internal bool IsCreated { get; set; }

    /// <summary>Between its enabled and its disabled callback.</summary>
    internal bool IsAwake { get; set; }

    internal bool HasStarted { get; set; }

    internal bool IsEnding { get; private set; }

    internal bool IsGone { get; set; }

    internal long Serial { get; private set; }

    /// <summary>What files have set; a copy takes it over, private fields included.</summary>
    internal Member[] Filled { get; set; } = [];

    /// <summary>Starts a routine: it runs at once to its first wait, then takes one step a frame, also while the object is off.</summary>
    public Routine Start(IEnumerator steps)
    {
        _routines ??= [];
        var routine = new Routine(this, steps);
        _routines.Add(routine);
        RoutineRunner.Add(routine);
        return routine;
    }

    public void StopRoutines()
    {
        if (_routines == null)
            return;
        foreach (var routine in _routines.ToArray())
            routine.Stop();
    }

    /// <summary>Ends this component alone.</summary>
    public void Destroy()
    {
        if (IsEnding || Object.IsEnding)
            return;
        IsEnding = true;
        Birth.Refresh(this);
        Object.RemoveComponent(this);
        Graveyard.Add(this);
    }

    public override string ToString() => $"{GetType().Name} of '{Object?.Path}'";

    /// <summary>Once, inside the call that makes the object or first switches it on.</summary>
    protected virtual void OnCreated() { }

    /// <summary>At every activation, inside the call that causes it.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>At every deactivation, inside the call that causes it.</summary>
    protected virtual void OnDisabled() { }

    /// <summary>Once, before anything is drawn and before any other callback of a frame, but after the maker's own calls.</summary>
    protected virtual void OnFirstFrame() { }

    /// <summary>Every 0.02 s of scaled time.</summary>
    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    /// <summary>After clips, tweens and particles have moved on.</summary>
    protected virtual void OnLateFrame() { }

    /// <summary>At the end of the frame in which the object was destroyed.</summary>
    protected virtual void OnDestroyed() { }

    /// <summary>A direct child came or went.</summary>
    protected virtual void OnChildrenChanged() { }

    /// <summary>The size of the object's rectangle has changed.</summary>
    protected virtual void OnSizeChanged() { }

    /// <summary>The window was minimised, or came back.</summary>
    protected virtual void OnPaused(bool paused) { }

    internal void Enter(SceneObject owner)
    {
        Object = owner;
        Serial = Callbacks.NextSerial();
        Kinds = Callbacks.KindsOf(GetType());
        if (!owner.IsShelved)
            Callbacks.Register(this);
    }

    internal void Leave(Routine routine) => _routines?.Remove(routine);

    internal void TellCreated() => Tell(static x => x.OnCreated());

    internal void TellEnabled() => Tell(static x => x.OnEnabled());

    internal void TellDisabled() => Tell(static x => x.OnDisabled());

    internal void TellFirstFrame() => Tell(static x => x.OnFirstFrame());

    internal void TellFixedStep() => Tell(static x => x.OnFixedStep());

    internal void TellFrame() => Tell(static x => x.OnFrame());

    internal void TellLateFrame() => Tell(static x => x.OnLateFrame());

    internal void TellDestroyed() => Tell(static x => x.OnDestroyed());

    internal void TellPaused(bool paused)
    {
        if (paused)
            Tell(static x => x.OnPaused(true));
        else
            Tell(static x => x.OnPaused(false));
    }

    internal void TellChildrenChanged()
    {
        if (IsCreated)
            Tell(static x => x.OnChildrenChanged());
    }

    internal void TellSizeChanged()
    {
        if (IsCreated)
            Tell(static x => x.OnSizeChanged());
    }

    private void Tell(Action<Component> callback)
    {
        try { callback(this); }
        catch (Exception error) { Errors.Report(ToString(), error); }
    }
}
