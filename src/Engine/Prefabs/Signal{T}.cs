namespace Orvel.Engine;

/// <summary>A signal that tells a value: the new state of a toggle, the text of a field. A bound method takes the value, the constant of the file, or nothing.</summary>
public sealed class Signal<T> : SignalBase
{
    private Action<T>? _listeners;

    public void Add(Action<T> listener) => _listeners += listener;

    public void Remove(Action<T> listener) => _listeners -= listener;

    /// <inheritdoc cref="Signal.Clear"/>
    public void Clear() => _listeners = null;

    public void Raise(T value)
    {
        CallBindings(value);
        _listeners?.Invoke(value);
    }
}
