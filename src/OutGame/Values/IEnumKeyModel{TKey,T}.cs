namespace Orvel.OutGame;

/// <summary>A value for each key of a short list.</summary>
public interface IEnumKeyModel<TKey, T> : IEnumerable<(TKey, T)>
{
    T this[TKey key] { get; set; }
}
