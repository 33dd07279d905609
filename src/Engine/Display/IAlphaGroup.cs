namespace Orvel.Engine;

/// <summary>A component that fades its object and everything below it.</summary>
public interface IAlphaGroup
{
    /// <summary>Multiplied down the tree.</summary>
    float Alpha { get; }
}
