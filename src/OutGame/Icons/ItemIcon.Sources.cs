/*
 * Finds the sprite name and atlas that picture a record, and loads them. GetIconPathSet looks up
 * the master for the record's kind and hands its graphic, image or icon number to the builder for
 * that kind; the remaining builders give frames and ranks in the same form. LoadSprite takes such
 * a pair and is the one step here that waits. Nothing is stored, so the protagonist's look is read
 * afresh at each call.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Which sprites show a record.</summary>
public partial class ItemIcon
{
    /// <summary>The picture of a record; none when its master is missing.</summary>
    public static IconPathSet? GetIconPathSet(ItemIconData record)
    {
        var masters = MasterDataStore.Instance;
        // A badge needs no master: it gets the same picture whatever its masterID. Kinds without a
        // case of their own are looked up as items, so a new kind with another master needs a case
        // here.
        IconPathSet? found = record.itemType switch
        {
            ItemIconType.PlayerBadge => ItemSource(DefineTexture.PLAYER_TITLE_ICON_ID),
            ItemIconType.Character => masters.GetCharaData(record.masterID) is { } chara ? CharacterSource(chara.gra_id) : null,
            ItemIconType.Equip => masters.GetEquipmentData(record.masterID) is { } piece ? EquipmentSource(piece.equipment_category, piece.icon_id) : null,
            _ => masters.GetItemData(record.masterID) is { } item ? ItemSource(item) : null,
        };
        // Only a failed master lookup leads here. Null goes back after the log entry, so the
        // caller has to cope with having no picture.
        if (found == null)
            Log.Error("マスタデータがありません");
        return found;
    }

    public static string GetIconFrameName(int rarity) => DefineTexture.GetItemIcon_Background_SpriteName(rarity);

    public static string GetIconFrameAtlasName() => DefineTexture.CA_COMMON;

    internal static IconPathSet ItemSource(_SD_ItemMaster item) =>
        item.item_type == itemmaster_item_type_DEF.CHARASOUL ? SoulSource(item.image_id) : ItemSource(item.image_id);

    internal static IconPathSet ItemSource(int imageId) => new(DefineTexture.GetItemIcon_SpriteName(imageId), DefineTexture.CA_ITEM_ICON);

    private static IconPathSet SoulSource(int imageId) => new(DefineTexture.GetCharaSoul_SpriteName(LookOf(imageId)), DefineTexture.CA_CHARASOUL_ICON);

    internal static IconPathSet CharacterSource(int graphicId) => new(DefineTexture.GetMiniChara_SpriteName(LookOf(graphicId)), DefineTexture.CA_MINICHARA_ICON);

    internal static IconPathSet EquipmentSource(int category, int iconId) =>
        new(DefineTexture.GetEquipment_SpriteName(category, iconId), DefineTexture.GetEquipment_AtlasPath(category));

    /// <summary>
    /// GetIconFrameName takes the rarity as it is; here it is first brought into 1 to 5, so 0 gets
    /// the frame of 1 and 7 that of 5.
    /// </summary>
    internal static IconPathSet FrameSource(int rarity) => new(GetIconFrameName(Math.Clamp(rarity, 1, 5)), GetIconFrameAtlasName());

    internal static IconPathSet SlotFrameSource(int rarity) =>
        new(DefinePaths.FormationEquip_RAREWAKU_SpriteName(rarity, attribute: 0), DefinePaths.ORGANIZE_SPRITEATLAS_PATTH);

    internal static IconPathSet RankSource(int rank) => new(DefinePaths.Item_CUSTOMRANK_SPRITEATLAS_SpriteName(rank), DefinePaths.STRENGTHEN_SPRITEATLAS_PATH);

    /// <summary>Loads a sprite; one that is missing is reported with what it was wanted for.</summary>
    internal static async Task<Sprite?> LoadSprite(IconPathSet source, int masterID)
    {
        // The masterID plays no part in loading and only names the record in the log.
        var sprite = await Manager_SpriteAtlas.Instance.GetSpriteAsync(source.m_SpriteAtlas, source.m_Icon);
        if (sprite == null)
            Log.Error($"アイテムのロードに失敗: spriteName = \"{source.m_Icon}\", masterID = {masterID}");
        return sprite;
    }

    /// <summary>The protagonist looks as the player has chosen.</summary>
    internal static int LookOf(int graphicId) =>
        graphicId == DefineMasterID.CHARA_PROTAGONIST ? PlayerHero.Looks : graphicId;
}
