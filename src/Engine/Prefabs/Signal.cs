namespace Orvel.Engine;

/// <summary>
/// Something that happens to a component, such as a click. Prefabs bind methods to it, code adds listeners; raising it calls
/// first the bound methods in the order of the file, then the listeners in the order in which they came.
/// </summary>
public sealed class Signal : SignalBase
{
    private Action? _listeners;

    /// <summary>Whether anybody listens.</summary>
    public bool IsHeard => Bindings != null || _listeners != null;

    public void Add(Action listener) => _listeners += listener;

    public void Remove(Action listener) => _listeners -= listener;

    /// <summary>Removes what code has added; what the prefab has bound stays.</summary>
    public void Clear() => _listeners = null;

    /// <summary>Removes what the prefab has bound too.</summary>
    public void Empty()
    {
        Clear();
        Unbind();
    }

    public void Raise()
    {
        CallBindings(null);
        _listeners?.Invoke();
    }
}
