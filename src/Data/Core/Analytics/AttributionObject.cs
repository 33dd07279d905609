namespace Orvel.Game;

/// <summary>Starts taking notes when the game starts.</summary>
public sealed class AttributionObject : PersistentSingleton<AttributionObject>
{
    /// <summary>Who takes them.</summary>
    public static IAnalytics Client { get; set; } = new LocalAnalytics();

    protected override void OnFirstFrame()
    {
        Client.Start();
        _ = new LogOpen();
    }
}
