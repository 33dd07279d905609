/*
 * Writes characters and equipment, slot by slot, into the properties of a RoomPlayer. For each of
 * the two, one overload takes plain numbers and does the writing, and the others translate master
 * data, cards or icons into it. The overloads for a card and for a PlayerEquipment also call
 * SetDataApply; the rest only set values.
 */
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Notes whom a player brings, and with what, among what the others in the room know of him.</summary>
public static class PlayerPropertiesConverter
{
    public static void SetCharacter(this RoomPlayer player, int slot, int masterId, int level, int rarity, IEnumerable<int> abilities)
    {
        player.SetCharacterID(slot, masterId);
        player.SetCharacterLevel(slot, level);
        player.SetCharacterRarity(slot, rarity);
        // The place in the list becomes the ability's index, counted from 0: [10, 20] puts 10 at 0
        // and 20 at 1.
        foreach (var (i, ability) in abilities.Index())
            player.SetCharacterAbirity(slot, i, ability);
    }

    public static void SetCharacter(this RoomPlayer player, int slot, PlayerCharacter? character)
    {
        // Without a character, or without master data for it, nothing is written and the slot
        // keeps what it had. The awakening number goes in as the rarity.
        if (character != null && MasterDataStore.Instance.GetCharaData(character.character_master_id) is { } master)
            player.SetCharacter(slot, master.ID, character.level, master.awaken_num, [0]);
    }

    public static void SetCharacter(this RoomPlayer player, int slot, CharacterCard.CharacterCardData card)
    {
        player.SetCharacter(slot, card.masterID, card.level, card.rarity, card.abilitylist);
        player.SetDataApply();
    }

    public static void SetEquipItem(this RoomPlayer player, int slot, int masterId, int level, int rarity, IEnumerable<int> effects)
    {
        player.SetEquipIemID(slot, masterId);
        player.SetEquipLevel(slot, level);
        player.SetEquipRarity(slot, rarity);
        foreach (var (i, effect) in effects.Index())
            player.SetEquipAbirity(slot, i, effect);
    }

    /// <param name="piece">None for an empty place.</param>
    public static void SetEquipItem(this RoomPlayer player, int slot, PlayerEquipment? piece)
    {
        var master = piece == null ? null : MasterDataStore.Instance.GetEquipmentData(piece.equipment_master_id);
        // An empty place is written too, as id 0, level 1, rarity 0 and the single ability 0, so
        // it replaces what was in the slot before.
        player.SetEquipItem(slot, master?.ID ?? 0, 1, master?.rarity ?? 0, master?.subslot_ability_id ?? [0]);
        player.SetDataApply();
    }

    public static void SetEquipItem(this RoomPlayer player, int slot, ItemIcon.ItemIconData icon) =>
        player.SetEquipItem(slot, icon.masterID, icon.itemlevel, icon.itemRarity, icon.itemEffectIDs ?? []);
}
