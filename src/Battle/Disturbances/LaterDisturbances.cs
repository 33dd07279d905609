#pragma warning disable CA1822
namespace Orvel.InGame;

/// <summary>Quiet stand-ins for disturbances that are not built yet.</summary>
public sealed class ThemeBombManager
{
    public Task UpdateAllBombsAsync() => Task.CompletedTask;
    public void RemoveAllBombs() { }
}
