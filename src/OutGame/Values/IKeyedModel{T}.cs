namespace Orvel.OutGame;

/// <summary>A value for each of a few keys, which count from 1.</summary>
public interface IKeyedModel<T> : IEnumerable<T>
{
    static abstract int Length { get; }

    T this[int key] { get; set; }
}
