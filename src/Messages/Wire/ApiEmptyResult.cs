namespace Orvel.Messages;

/// <summary>The answer of a request that only succeeds or fails.</summary>
public sealed record ApiEmptyResult : Message;
