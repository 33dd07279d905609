namespace Orvel.Game;

/// <summary>What the framework knows of a server's content.</summary>
public enum AssetBundlesFeatureState
{
    /// <summary>There is no list: everything is as it was shipped.</summary>
    None = 0,

    ListDownoading = 1,

    Ready = 2,
}
