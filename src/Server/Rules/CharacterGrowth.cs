/*
 * Raises characters in three ways: experience from items, awakening and a higher level cap. Each
 * way looks up the player's character, refuses if the top is reached, takes the payment and then
 * stores a changed copy of the character. A refusal ends the whole request, so what was paid
 * before it is not lost.
 */
using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>Levels, rarity and level caps of characters.</summary>
static class CharacterGrowth
{
    public static void PowerUp(Account account, PowerUpCharacterRequest request)
    {
        var character = Require(account, request.character_id);
        // The method is free text from the client; an unknown one is refused. A missing item list
        // counts as an empty one.
        switch (request.method)
        {
            case "level-up":
                LevelUp(account, character, request.item_list ?? []);
                break;
            case "awaking":
                Awaken(account, character);
                break;
            default:
                throw Refusal.Malformed($"Characters do not grow by \"{request.method}\".");
        }
    }

    public static void OpenLimit(Account account, OpenLimitLevelCharacterRequest request)
    {
        var character = Require(account, request.character_id);
        var group = Master(account, character).chara_limit_level_group_id;
        // Steps rise one at a time within the character's group: from step 1 only the row with
        // step 2 will do, and if there is none, the cap is the highest.
        var next = account.Masters.Table<_SD_CharaLimitLevelMaster>().First(step =>
            step.chara_limit_level_group_id == group && step.limit_step == character.limit_level_step + 1)
            ?? throw Refusal.LimitReached("The level cap is the highest.");
        // A step may cost several items. Each is paid in turn, and one that cannot be paid stops
        // the request before the new step is stored.
        foreach (var cost in account.Masters.GetCharaLimitLevelOpenItems(next.id))
            account.Pay(cost.cost_item_master_id, cost.required_count);
        account.Characters.Set(character with { limit_level_step = next.limit_step });
    }

    public static PlayerCharacter Require(Account account, long id) =>
        account.Characters.Find(id) ?? throw Refusal.Malformed($"The player has no character {id}.");

    public static _SD_CharaMaster Master(Account account, PlayerCharacter character) =>
        account.Masters.Require<_SD_CharaMaster>(character.character_master_id);

    private static void LevelUp(Account account, PlayerCharacter character, IReadOnlyCollection<PowerUpCharacterItem> items)
    {
        // The cap depends on the group of the character and the limit step already opened. It is
        // checked before any item is taken.
        var cap = account.Masters.GetCharaLimitLevel(Master(account, character).chara_limit_level_group_id, character.limit_level_step);
        if (character.level >= cap)
            throw Refusal.LimitReached("The character has reached its level cap.");
        var experience = 0L;
        // Items are checked and paid one by one. A quantity below 1 must be refused, since a
        // negative one would turn the payment and the experience round.
        foreach (var item in items)
        {
            var master = account.Masters.Require<_SD_ItemMaster>(item.item_id);
            if (master.item_type != itemmaster_item_type_DEF.EXP || item.quantity < 1)
                throw Refusal.Malformed($"{item.quantity} of item {item.item_id} teach nothing.");
            account.Pay(item.item_id, item.quantity);
            // Two items with an effect of 100 add 200. The sum is a long, so large quantities do
            // not overflow.
            experience += (long)master.item_effect * item.quantity;
        }
        account.Characters.Set(character.After(experience, account.Masters));
        // Counts one power-up for the request, however many items it used. An empty list gives no
        // experience and counts nothing.
        if (items.Count > 0)
            Missions.Count(account, missionmaster_judge_type_DEF.GET_CHARA_POWERUP);
    }

    private static void Awaken(Account account, PlayerCharacter character)
    {
        if (character.awaken_level >= Limits.Rarity)
            throw Refusal.LimitReached("The character is fully awakened.");
        // The cost belongs to the level that the character has now, so it is read before the level
        // rises.
        account.Pay(Master(account, character).awaken_item_id, account.Masters.GetAwakenCost(character.awaken_level));
        account.Characters.Set(character with { awaken_level = character.awaken_level + 1 });
        Missions.Count(account, missionmaster_judge_type_DEF.AWAKEN_CHARA);
    }
}
