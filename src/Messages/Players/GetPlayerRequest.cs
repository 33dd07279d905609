/*
 * Selects sections by one flag each, false unless named, so callers list only what they want.
 */
namespace Orvel.Messages;

/// <summary>The sections of the player's state to fetch.</summary>
public sealed record GetPlayerRequest(
    bool player = false,
    bool shop = false,
    bool item = false,
    bool character = false,
    bool formation = false,
    bool quest_status = false,
    bool gacha = false,
    bool mission = false,
    bool events = false,
    bool matches = false,
    bool invite = false,
    bool crystal = false) : Message
{
    /// <summary>
    /// Arguments go by position; a flag added with a default stays false here until another true is
    /// added.
    /// </summary>
    public static GetPlayerRequest CreateAll() => new(true, true, true, true, true, true, true, true, true, true, true, true);
}
