namespace Orvel.Messages;

/// <summary>A party as it goes into battle, for the server and the other players.</summary>
/// <param name="characters">Six places, the leader first.</param>
public sealed record Formation(
    string? party_name,
    int player_gender,
    ValueList<FormCharacter?> characters) : Message;
