namespace Orvel.Messages;

/// <summary>Looks up one character of another player.</summary>
/// <param name="other_pf_id">The formation that holds the character.</param>
public sealed record GetOtherPlayerCharacterRequest(
    string other_player_key,
    long other_pf_id,
    long other_pc_id) : Message;
