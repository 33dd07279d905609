namespace Orvel.Messages;

/// <summary>Settles the draw of the tutorial; the game does not send it.</summary>
public sealed record FixTutorialGachaRequest(long? pp_id = null) : Message;
