/*
 * Steps an index from 0, before the first value, through the keys 1 to Length and reads each value
 * from its own copy of the model.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Orvel.OutGame;

/// <summary>Walks a copy of a model whose keys count from 1, without allocating.</summary>
public struct ModelCursor<TModel, TKey, T>(TModel values) : IEnumerator<T>
    where TModel : struct, IKeyedModel<T>
    where TKey : struct, Enum
{
    private readonly TModel m_values = values;
    private int m_index;

    public readonly T Current => m_index >= 1 && m_index <= TModel.Length ? m_values[m_index] : throw new InvalidOperationException();

    public readonly TKey CurrentCategory => Unsafe.BitCast<int, TKey>(m_index);

    readonly object? IEnumerator.Current => Current;

    /// <summary>
    /// With a Length of 6 the seventh call returns false and leaves the index at 7, where Current
    /// throws.
    /// </summary>
    public bool MoveNext() => m_index++ < TModel.Length;

    public void Reset() => m_index = 0;

    public readonly void Dispose()
    {
    }
}
