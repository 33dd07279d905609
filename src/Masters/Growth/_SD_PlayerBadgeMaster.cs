/*
 * Holds one row of player titles as plain data, with no lookup or check of its own.
 */
namespace Orvel.Masters;

/// <summary>A player title.</summary>
public class _SD_PlayerBadgeMaster
{
    public int ID;
    public string player_title_name;
    public int player_title_icon;
    public string player_title_text;
    public int player_title_rarity;
}
