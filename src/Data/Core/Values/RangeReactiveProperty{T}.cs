using R3;

namespace Orvel.Game;

/// <summary>A value that tells of its changes and always lies between two bounds. After its disposal it cannot be changed.</summary>
public class RangeReactiveProperty<T> : ReactiveProperty<T>
{
    private IComparer<T> m_comparer;
    private T m_min;
    private T m_max;

    public RangeReactiveProperty(T min, T max) : this(min, max, min)
    {
    }

    public RangeReactiveProperty(T min, T max, T defaultValue, IComparer<T>? comparer = null)
        : base(default!, EqualityComparer<T>.Default, callOnValueChangeInBaseConstructor: false)
    {
        m_comparer = comparer ?? Comparer<T>.Default;
        (m_min, m_max) = (min, max);
        Value = defaultValue;
    }

    public override T Value
    {
        get => base.Value;
        set
        {
            if (!IsDisposed)
                base.Value = value;
        }
    }

    /// <summary>A new bound counts from the next value on.</summary>
    public T Min
    {
        get => m_min;
        set => m_min = IsDisposed ? m_min : value;
    }

    /// <inheritdoc cref="Min"/>
    public T Max
    {
        get => m_max;
        set => m_max = IsDisposed ? m_max : value;
    }

    public bool IsValueMin => EqualityComparer<T>.Default.Equals(Value, m_min);

    public bool IsValueMax => EqualityComparer<T>.Default.Equals(Value, m_max);

    public void SetValueMax() => Value = Max;

    public void SetValueMin() => Value = Min;

    public void SetValues(T min, T max, T value)
    {
        (Min, Max) = (min, max);
        Value = value;
    }

    /// <summary>Tells of the value also when it stays the same.</summary>
    public void SetValuesAndForceNotify(T min, T max, T value)
    {
        (Min, Max) = (min, max);
        if (!IsDisposed)
            OnNext(value);
    }

    public void SetComparer(IComparer<T>? comparer)
    {
        if (IsDisposed || ReferenceEquals(comparer, m_comparer))
            return;
        m_comparer = comparer ?? Comparer<T>.Default;
        Value = Value;
    }

    public bool TryDisposedLog() => IsDisposed;

    /// <summary>With the bounds the wrong way round, every value becomes the upper one.</summary>
    protected override void OnValueChanging(ref T value)
    {
        if (m_comparer.Compare(value, m_min) < 0)
            value = m_min;
        if (m_comparer.Compare(value, m_max) > 0)
            value = m_max;
    }

    protected override void DisposeCore() => (m_min, m_max) = (default!, default!);
}
