namespace Orvel.Messages;

/// <summary>A seat of a co-op battle with its party.</summary>
public sealed record MultiPlayPlayerFormation(
    MultiPlayPlayer? multi_play_player,
    Formation? formation) : Message;
