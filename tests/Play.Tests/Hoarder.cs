/*
 * Fills a test account to the brim, so that screens can be tried with long lists, large numbers
 * and long names. Arrange starts from what Veteran sets up and then writes into the account's own
 * tables, with the masters deciding which ids there are. TakeName gives the name alone.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests;

/// <summary>
/// A player who has everything, as much of it as there can be, under the longest names: for screens that must hold it all. Some of it
/// is so old that the tables no longer know it.
/// </summary>
internal static class Hoarder
{
    public const string Name = "雲上積木天下一番名人之友";

    private const int Copies = 4, PresentCount = 300, Forgotten = 999;

    public static PlayerPresent Thanks { get; } = new(
        id: 1, "「くもの上の共闘」を たのしんでくれた みなさんへの お礼", present_time: 0, expire_time: null, received: false, [new Item(RewardCategory.ITEM, KnownItem.Coin, 1_234_567)]);

    public static void Arrange(Account account)
    {
        Veteran.Arrange(account);
        account.Player = account.Player with { rank = 99, name = Name, player_badge_master_id = LongestTitle(account) };
        Stamina.RaiseMaximum(account);
        FillStock(account);
        Gather(account);
        // The steps before go by the masters, so an id that these lack has to be written by hand.
        account.Items.Set(new PlayerItem(Forgotten, Forgotten, Copies));
        account.Equipments.Set(new PlayerEquipment(Forgotten, Forgotten, [], 1, 0));
        foreach (var quest in account.Masters.Table<_SD_QuestMaster>().ToArray())
            account.Quests.quest_statuses.Set(QuestRecord.Of(account, quest.ID) with { clear_flg = true });
        // ToArray takes a copy first, since Set changes the collection being walked. The name has
        // 12 characters, of which a party gets the first 10.
        foreach (var party in account.Formations.ToArray())
            account.Formations.Set(party with { party_name = Name[..10] });
        // Sends 300 separate presents with the same title and content, for a long list.
        for (var i = 0; i < PresentCount; i++)
            Presents.Send(account, Thanks.title!, Thanks.items);
    }

    /// <summary>For tests of somebody who needs nothing else of it.</summary>
    public static void TakeName(Account account) => account.Player = account.Player with { name = Name };

    /// <summary>
    /// Among titles of equal length the first in the table wins.
    /// </summary>
    private static int LongestTitle(Account account) =>
        account.Masters.Table<_SD_PlayerBadgeMaster>().ToArray().MaxBy(static x => x.player_title_name.Length)!.ID;

    private static void FillStock(Account account)
    {
        // Coins and orbs get seven digits, all other items six.
        foreach (var item in account.Masters.Table<_SD_ItemMaster>().ToArray())
            account.Items.Set(new PlayerItem(item.ID, item.ID, item.ID == KnownItem.Coin ? 9_876_543 : KnownItem.Orbs.Contains(item.ID) ? 3_123_456 : 987_654));
    }

    private static void Gather(Account account)
    {
        // Skips characters that the account already has.
        foreach (var character in account.Masters.Table<_SD_CharaMaster>().ToArray())
            if (account.FindCharacter(character.ID) == null)
                account.Grant(RewardCategory.CHAR, character.ID, 1);
        // Comes after the grants, so that the new characters are raised too.
        foreach (var character in account.Characters.ToArray())
            account.Characters.Set(character with { favorability = Limits.Favorability, awaken_level = Limits.Rarity - 1 });
        foreach (var equipment in account.Masters.Table<_SD_EquipmentMaster>().ToArray())
            account.Grant(RewardCategory.EQUIPMENT, equipment.ID, Copies);
        foreach (var title in account.Masters.Table<_SD_PlayerBadgeMaster>().ToArray())
            account.Grant(RewardCategory.PLAYER_TITLE, title.ID, 1);
    }
}
