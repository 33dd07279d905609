namespace Orvel.Messages;

/// <summary>The player's profile.</summary>
/// <param name="player_key">The public key by which others name this player.</param>
/// <param name="uid">The id shown to the player and typed on another device.</param>
/// <param name="gender">1 male, 2 female.</param>
/// <param name="exp">In all, from rank 1.</param>
/// <param name="player_badge_master_id">The title the player wears.</param>
/// <param name="stamp_formation">The stamps that the player offers in rooms, by their places; none before he has chosen any.</param>
public sealed record Player(
    long id,
    string player_key,
    string name,
    string uid,
    int gender,
    int rank,
    long exp,
    string? birthday,
    int player_badge_master_id,
    string? comment,
    int monthly_charges = 0,
    int arenamatch_count = 0,
    int quest_skip_ticket = 0,
    int season_level = 0,
    bool link_state_google = false,
    bool link_state_apple = false,
    long created_at = 0,
    ValueList<int?>? stamp_formation = null) : Message
{
    /// <summary>Whether the protagonist is the female one.</summary>
    public bool IsGenderTwo => gender == 2;
}
