namespace Orvel.Messages;

/// <summary>One present in the present box.</summary>
/// <param name="expire_time">Unix seconds; null or 0: never.</param>
public sealed record PlayerPresent(
    long id,
    string? title,
    long present_time,
    long? expire_time,
    bool received,
    ValueList<Item> items) : Message;
