namespace Orvel.Server;

/// <summary>The players' data cannot be used. The file stays as it is.</summary>
public sealed class PlayersDataException(string file, PlayersDataFault fault, string reason, Exception? inner = null)
    : IOException($"The players' data cannot be used: {reason} The file is '{file}'.", inner)
{
    public string File => file;

    public PlayersDataFault Fault => fault;
}
