namespace Orvel.Messages;

/// <summary>Asks where to go: the first request of every start.</summary>
/// <param name="uuid">The account's secret key, empty before there is an account.</param>
public sealed record EntrypointRequest(string uuid) : Message;
