namespace Orvel.Engine;

/// <summary>A resource could not be had; the message tells a player-readable reason with the path.</summary>
public sealed class ResourceException(string path, ResourceFault fault, string message, Exception? cause = null) : Exception(message, cause)
{
    public string Path { get; } = path;

    public ResourceFault Fault { get; } = fault;
}
