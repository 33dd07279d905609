/*
 * Adds experience to the player or to a character and derives the rank or level from the new
 * total.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

static class Experience
{
    public static void Gain(Account account, int experience)
    {
        var total = account.Player.exp + experience;
        var rank = account.Masters.GetPlayerLevelFromExp((int)Math.Min(total, int.MaxValue));
        // Compared before the player is replaced, or the old rank would be lost; the stamina
        // maximum is raised only afterwards, with the new rank in place.
        var isNewRank = rank > account.Player.rank;
        account.Player = account.Player with { exp = total, rank = rank };
        if (isNewRank)
            Stamina.RaiseMaximum(account);
    }

    /// <summary>What a character gains beyond its level cap is lost.</summary>
    public static PlayerCharacter After(this PlayerCharacter character, long experience, MasterTables masters)
    {
        // A character without master data comes back unchanged. The method stores nothing, so the
        // caller has to keep the result.
        if (masters.Table<_SD_CharaMaster>().Find(character.character_master_id) is not { } master)
            return character;
        var total = masters.AddCharaExp(master, character.limit_level_step, character.exp, experience);
        return character with { exp = total, level = masters.GetCharaLevelFromExp(total) };
    }
}
