/*
 * Gives out rewards by category and returns what the player is shown. The list overload passes
 * each reward in turn to the single one, which stores items or adds equipment, titles or
 * characters. A character already owned turns into souls, and souls beyond what that character can
 * still use turn into soul pieces, so a grant depends on what the account holds at that moment.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>The one way in which players receive anything.</summary>
static class Rewards
{
    /// <returns>What the player is shown: one entry, or one for each copy of a character.</returns>
    public static IReadOnlyList<Item> Grant(this Account account, int category, int id, int count)
    {
        switch (category)
        {
            case RewardCategory.ITEM or RewardCategory.CHAR_SOUL:
                return [GrantItem(account, category, id, count)];
            case RewardCategory.EQUIPMENT:
                for (var i = 0; i < count; i++)
                    GrantEquipment(account, id);
                break;
            case RewardCategory.CHAR:
                // Copies are granted one after another: of 2 copies of a character not yet owned,
                // the first adds it and the second, finding it there, becomes souls.
                return [.. Enumerable.Range(0, count).Select(_ => GrantCharacter(account, id))];
            case RewardCategory.PLAYER_TITLE:
                account.Titles.Set(new PlayerTitle(id, account.Now.UnixSeconds));
                break;
        }
        return [new Item(category, id, count)];
    }

    /// <summary>
    /// The order counts: souls granted before their character are all kept as souls, while after it
    /// the surplus becomes pieces.
    /// </summary>
    public static ValueList<Item> Grant(this Account account, IEnumerable<Item> rewards) =>
        [.. rewards.SelectMany(reward => account.Grant(reward.category_id, reward.master_id, reward.count))];

    /// <summary>Whether the tables know what it is. Anything but characters and equipment can wait until they do.</summary>
    public static bool CanReceive(this Account account, Item item) => item.category_id switch
    {
        RewardCategory.CHAR => account.Masters.Table<_SD_CharaMaster>().Find(item.master_id) != null,
        RewardCategory.EQUIPMENT => account.Masters.Table<_SD_EquipmentMaster>().Find(item.master_id) != null,
        _ => true,
    };

    public static PlayerCharacter? FindCharacter(this Account account, int masterId) =>
        account.Characters.FirstOrDefault(character => character.character_master_id == masterId);

    private static Item GrantItem(Account account, int category, int id, int count)
    {
        var spare = SpareSouls(account, id, count);
        account.Store(id, count - spare);
        if (spare == 0)
            return new Item(category, id, count);
        account.Store(KnownItem.SoulPiece, spare);
        return new Item(category, id, count, to_piece_count: spare);
    }

    private static void GrantEquipment(Account account, int id)
    {
        account.Equipments.Set(new PlayerEquipment(account.Transaction.NextId(), id, [], 1, account.Now.UnixSeconds));
        Missions.CountEquipment(account, account.Masters.Table<_SD_EquipmentMaster>().Find(id)!);
    }

    private static Item GrantCharacter(Account account, int id)
    {
        var master = account.Masters.Table<_SD_CharaMaster>().Find(id)!;
        if (account.FindCharacter(id) is null)
        {
            account.Characters.Set(new PlayerCharacter(
                account.Transaction.NextId(), id, 1, 0, "0", master.awaken_num, 0, 0, account.Now.UnixSeconds));
            return new Item(RewardCategory.CHAR, id, 1);
        }
        // The list begins with awaken number 1, so a character whose master says 3 reads index 2.
        var souls = account.Content.SoulsForDuplicate[master.awaken_num - 1];
        // This has to come before the souls are stored, since it subtracts those already held.
        var spare = SpareSouls(account, master.awaken_item_id, souls);
        // A spare soul from a duplicate brings PiecesForSpareDuplicateSoul pieces, whereas
        // GrantItem gives one piece for each.
        var pieces = spare * account.Content.PiecesForSpareDuplicateSoul;
        account.Store(master.awaken_item_id, souls - spare);
        account.Store(KnownItem.SoulPiece, pieces);
        return new Item(RewardCategory.CHAR, id, 1, to_soul_count: souls - spare, to_piece_count: pieces);
    }

    /// <summary>How many of these souls the player's character could never use. Anything but souls is never spare.</summary>
    private static int SpareSouls(Account account, int itemId, int count)
    {
        var master = account.Masters.Table<_SD_CharaMaster>().First(character => character.awaken_item_id == itemId);
        if (master is null || account.FindCharacter(master.ID) is not { } character)
            return 0;
        // If 100 souls lead to the highest rarity and 70 are held, 30 are needed, so of 50 new
        // ones 20 are spare. Holding more than enough makes this negative; the inner Max turns
        // that into 0, so that no more than count is ever spare.
        var needed = account.Masters.GetSoulsToHighestRarity(character.awaken_level) - account.Held(itemId);
        return Math.Max(0, count - Math.Max(0, needed));
    }
}
