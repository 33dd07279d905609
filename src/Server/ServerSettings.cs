namespace Orvel.Server;

/// <summary>Everything the server must be told to run.</summary>
public sealed record ServerSettings
{
    /// <summary>The folder of the players' data; it is made when it is missing.</summary>
    public required string DataFolder { get; init; }

    /// <summary>The folder of the packed content.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>
    /// Where players with data of their own join: an IP address or localhost. Port 0 takes a free one. Only an address beyond
    /// loopback, such as 0.0.0.0, lets other machines in; none lets nobody in.
    /// </summary>
    public Uri? Door { get; init; }

    /// <summary>Where whoever runs the server plays, if nobody else has taken it: a game goes on where the server was before. 0 takes a free one.</summary>
    public int Port { get; init; }

    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>Told in a sentence who comes, who is reported and what is refused, but nothing that opens an account.</summary>
    public Action<string> Tell { get; init; } = static _ => { };

    /// <summary>Told of errors that are the server's own fault.</summary>
    public Action<Exception> ReportFault { get; init; } = Console.Error.WriteLine;
}
