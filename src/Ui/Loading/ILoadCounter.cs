namespace Orvel.Game;

/// <summary>A loader that counts what it waits for.</summary>
public interface ILoadCounter : ILoader
{
    LoadCount Loads { get; }
}
