namespace Orvel.Messages;

/// <summary>The body of a request that says nothing but its path.</summary>
public sealed record ApiEmptyBody : Message;
