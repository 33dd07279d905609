/*
 * Spreads a party over flat custom properties, one for each value of each character or piece of
 * equipment. A key is a prefix plus an index, and abilities add a second index, so getter and
 * setter must build the same text to meet. Every setter here only stages, which lets a caller fill
 * in the whole party and send it with one SetDataApply. Until then the getters go on returning the
 * earlier values.
 */
namespace Orvel.Game;

/// <summary>The party that a player brings; its keys end with the number of the slot.</summary>
public static partial class PlayerPropertiesExtends
{
    /// <summary>
    /// Prefixes, not whole keys: slot 2 turns CID into CID2. A new prefix must not yield a text
    /// that another prefix already yields with some index.
    /// </summary>
    public const string
        CONST_PC_ID = "PCID",
        CONST_CHARA_ID = "CID",
        CONST_CHARA_LEVEL = "CLV",
        CONST_CHARA_RARITY = "CRA",
        CONST_CHARA_ABIRITY = "CAB",
        CONST_CHARA_ATTRIBUTE = "CAT",
        CONST_CHARA_HP = "CHP",
        CONST_CHARA_ATK = "CAK",
        CONST_CHARA_TA = "CTA",
        CONST_CHARA_EVOLUTION = "CEV",
        CONST_CHARA_AROUSAL = "CAR",
        CONST_EQUIP_ID = "EID",
        CONST_EQUIP_LEVEL = "ELV",
        CONST_EQUIP_RAITY = "ERA",
        CONST_EQUIP_ABIRITY = "EAB";

    /// <summary>
    /// A long, unlike the character id below, which is an int under its own prefix.
    /// </summary>
    public static long GetPC_ID(this RoomPlayer player, int slot) => player.CustomProperties.Get<long>(CONST_PC_ID + slot);

    public static void SetPC_ID(this RoomPlayer player, int slot, long value) => Stage(player, CONST_PC_ID + slot, value);

    public static int GetCharacterID(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_ID + slot);

    /// <summary>
    /// The slot is not checked against any range; whatever number is passed becomes part of the
    /// key, so reader and writer must count slots from the same start.
    /// </summary>
    public static void SetCharacterID(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_ID + slot, value);

    public static int GetCharacterLevel(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_LEVEL + slot);

    public static void SetCharacterLevel(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_LEVEL + slot, value);

    public static int GetCharacterRarity(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_RARITY + slot);

    public static void SetCharacterRarity(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_RARITY + slot, value);

    /// <summary>
    /// The gap keeps the two indexes apart. Slot 1 with ability 11 gives CAB1_11 and slot 11 with
    /// ability 1 gives CAB11_1; without it both would be CAB111.
    /// </summary>
    public static int GetCharacterAbirity(this RoomPlayer player, int slot, int ability) => player.CustomProperties.Get<int>(CONST_CHARA_ABIRITY + slot + CONST_INDEX_GAP + ability);

    /// <summary>
    /// The concatenation runs from left to right starting with a string, so the numbers are
    /// appended as text and not added together.
    /// </summary>
    public static void SetCharacterAbirity(this RoomPlayer player, int slot, int ability, int value) => Stage(player, CONST_CHARA_ABIRITY + slot + CONST_INDEX_GAP + ability, value);

    public static int GetCharacterAttribute(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_ATTRIBUTE + slot);

    public static void SetCharacterAttribute(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_ATTRIBUTE + slot, value);

    public static int GetCharacterHP(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_HP + slot);

    public static void SetCharacterHP(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_HP + slot, value);

    public static int GetCharacterATK(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_ATK + slot);

    public static void SetCharacterATK(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_ATK + slot, value);

    public static int GetCharacterTA(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_TA + slot);

    public static void SetCharacterTA(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_TA + slot, value);

    public static int GetCharacterEvolutionCount(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_EVOLUTION + slot);

    /// <summary>
    /// Writes the key that GetCharacterEvolutionCount reads, although the names differ;
    /// SetCharacterArousal and GetCharacterArousalCount pair up in the same way.
    /// </summary>
    public static void SetCharacterEvolution(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_EVOLUTION + slot, value);

    public static int GetCharacterArousalCount(this RoomPlayer player, int slot) => player.CustomProperties.Get<int>(CONST_CHARA_AROUSAL + slot);

    public static void SetCharacterArousal(this RoomPlayer player, int slot, int value) => Stage(player, CONST_CHARA_AROUSAL + slot, value);

    /// <summary>
    /// Equipment is addressed by an item index instead of a character slot. The values are written
    /// by the setters whose names begin with SetEquip.
    /// </summary>
    public static int GetItemID(this RoomPlayer player, int item) => player.CustomProperties.Get<int>(CONST_EQUIP_ID + item);

    public static void SetEquipIemID(this RoomPlayer player, int item, int value) => Stage(player, CONST_EQUIP_ID + item, value);

    public static int GetItemLevel(this RoomPlayer player, int item) => player.CustomProperties.Get<int>(CONST_EQUIP_LEVEL + item);

    /// <summary>
    /// For item 4 and level 10 this stages ELV4 with the value 10.
    /// </summary>
    public static void SetEquipLevel(this RoomPlayer player, int item, int value) => Stage(player, CONST_EQUIP_LEVEL + item, value);

    public static int GetItemRarity(this RoomPlayer player, int item) => player.CustomProperties.Get<int>(CONST_EQUIP_RAITY + item);

    public static void SetEquipRarity(this RoomPlayer player, int item, int value) => Stage(player, CONST_EQUIP_RAITY + item, value);

    /// <summary>
    /// Uses the same two-index key as the character abilities: item 3 with ability 0 is read from
    /// EAB3_0.
    /// </summary>
    public static int GetItemAbirity(this RoomPlayer player, int item, int ability) => player.CustomProperties.Get<int>(CONST_EQUIP_ABIRITY + item + CONST_INDEX_GAP + ability);

    public static void SetEquipAbirity(this RoomPlayer player, int item, int ability, int value) => Stage(player, CONST_EQUIP_ABIRITY + item + CONST_INDEX_GAP + ability, value);
}
