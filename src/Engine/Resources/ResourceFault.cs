namespace Orvel.Engine;

public enum ResourceFault
{
    /// <summary>Nothing lies under this path.</summary>
    Missing,

    /// <summary>Something lies there, but not of the type that was asked for.</summary>
    WrongType,

    /// <summary>The file cannot be read.</summary>
    Broken,
}
