namespace Orvel.Game;

/// <summary>An asset on its way, the same for everybody who asks for its path.</summary>
public class AssetHandler<T>(string path) where T : class
{
    public string Path { get; } = path;

    public LoadStatus Status { get; internal set; }

    /// <summary>How often it could not be had.</summary>
    public int Retry { get; internal set; }

    public bool IsNeedWait => Status is LoadStatus.none or LoadStatus.Loading;

    internal T? Asset { get; set; }

    /// <summary>Told when it will not be tried again.</summary>
    internal Action<LoadStatus>? ErrorAction { get; init; }
}
