namespace Orvel.Engine;

/// <summary>A component that fades its object and everything below it.</summary>
public interface IAlphaGroup
{
    /// <summary>Multiplied down the tree.</summary>
    float Alpha { get; }

    /// <summary>The alpha of a picture between the last logic frame (0) and the present one (1).</summary>
    float DrawnAlpha(float share) => Alpha;
}
