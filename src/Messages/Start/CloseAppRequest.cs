namespace Orvel.Messages;

/// <summary>Asks whether the service still runs.</summary>
public sealed record CloseAppRequest(string uuid) : Message;
