namespace Orvel.Game;

/// <summary>Something that costs much to build and waits for its turn.</summary>
public interface IHeavyContent<T>
{
    bool IsWaitTarget { get; }

    /// <summary>A lower one comes first.</summary>
    int Order { get; }
}
