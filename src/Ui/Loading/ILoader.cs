namespace Orvel.Game;

/// <summary>Waits for parts that load.</summary>
public interface ILoader
{
    /// <summary>To be called once by a part that has loaded, or that has failed to.</summary>
    Action LoadEndAction { get; }
}
