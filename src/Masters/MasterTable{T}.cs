namespace Orvel.Masters;

/// <summary>The rows of a loaded master table, in the order of its file and by their key.</summary>
public sealed class MasterTable<T> where T : class
{
    /// <summary>Stands for a table that was never loaded.</summary>
    public static readonly MasterTable<T> Empty = new([], null);

    private readonly T[] _rows;
    private readonly Dictionary<int, T> _byKey;

    /// <exception cref="ArgumentException">Two rows share a key.</exception>
    public MasterTable(T[] rows, Func<T, int>? key)
    {
        _rows = rows;
        _byKey = key is null ? [] : rows.ToDictionary(key);
    }

    public ReadOnlySpan<T> Rows => _rows;

    public T? Find(int key) => _byKey.GetValueOrDefault(key);

    public T? First(Predicate<T> test) => Array.Find(_rows, test);

    public T[] Where(Predicate<T> test) => Array.FindAll(_rows, test);

    /// <summary>The rows one by one, tested as they are asked for.</summary>
    public IEnumerable<T> Each(Func<T, bool> test) => _rows.Where(test);

    /// <summary>A copy, which the caller may sort or change.</summary>
    public T[] ToArray() => [.. _rows];
}
