/*
 * Fills an account directly, without playing, so that screens have characters, gear and parties to
 * show. Arrange grows the characters and forges the gear first, because the parties refer to them
 * by id. Grow and Forge both grant an item, write a changed copy back and return it.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests;

/// <summary>A player who has come a good way, for screens that want much to show.</summary>
internal static class Veteran
{
    public const int Armor = 22240;

    private const int Level = 62, Accessory = 23130, Ability = 1011;

    /// <summary>
    /// The order counts: the level falls by one with each place, and party n begins at place n - 1
    /// and wraps round, so place 5 of party 9 is (5 + 9 - 1) % 9 = 4.
    /// </summary>
    private static readonly int[] Characters = [10100100, 10100400, 10200100, 10300100, 10500200, 10600100, 10500100, 10400100, 10300400];
    /// <summary>
    /// Place 5 stays empty in parties with an even number. The ranks run from 5 to 10.
    /// </summary>
    private static readonly int[] Weapons = [21110, 21620, 21530, 21340, 21410, 21220];

    /// <summary>Nine characters and the gear of six, in ten parties that each begin with another one.</summary>
    public static void Arrange(Account account)
    {
        account.Player = account.Player with { rank = 6 };
        Stamina.RaiseMaximum(account);
        // Store adds, so the difference brings the coins to 7260: with 500 held, 6760 are added.
        account.Store(KnownItem.Coin, 7260 - account.Held(KnownItem.Coin));
        account.Store(KnownItem.Orbs[1], 4520);

        PlayerCharacter[] characters = [.. Characters.Select((master, place) => Grow(account, master, place))];
        PlayerEquipment[] weapons = [.. Weapons.Select((master, place) => Forge(account, master, rank: place + 5))];
        var (armor, accessory) = (Forge(account, Armor, rank: 4), Forge(account, Accessory, rank: 10));
        foreach (var party in account.Formations.ToArray())
            account.Formations.Set(party with
            {
                party_name = party.formation_number == 1 ? "みんなでてっぺん" : "",
                characters = [.. weapons.Select((weapon, place) => place == 5 && party.formation_number % 2 == 0
                    ? new PlayerFormationCharacters(null, null, null, [null])
                    : new PlayerFormationCharacters(
                        characters[(place + (int)party.formation_number - 1) % characters.Length].id, weapon.id, place == 0 ? armor.id : null, [place < 2 ? accessory.id : null]))],
            });
    }

    private static PlayerCharacter Grow(Account account, int master, int place)
    {
        // Granted only if missing, as the account may already own the character.
        if (account.FindCharacter(master) == null)
            account.Grant(RewardCategory.CHAR, master, 1);
        // The experience is looked up for the same level, so the two agree. Place 8 gets level 54
        // and awakening 2 + 8 % 3 = 4.
        var grown = account.FindCharacter(master)! with { level = Level - place, exp = account.Masters.GetThisLvUpExp_ByLv_ForChara(Level - place), awaken_level = 2 + place % 3 };
        account.Characters.Set(grown);
        return grown;
    }

    private static PlayerEquipment Forge(Account account, int master, int rank)
    {
        account.Grant(RewardCategory.EQUIPMENT, master, 1);
        // Relies on the grant having put the new piece at the end of the list.
        var forged = account.Equipments[^1] with { custom_rank = rank, slots = master == Armor ? [new(Ability, 1)] : [] };
        account.Equipments.Set(forged);
        return forged;
    }
}
