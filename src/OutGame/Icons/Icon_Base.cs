using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Shows a master record as a picture on the frame of its rarity. A record that comes later takes over.</summary>
public abstract class Icon_Base : Component
{
    protected Image? iconBackground;
    protected Image? iconImage;

    protected Task<bool> ShowItem(_SD_ItemMaster item, Action? loaded = null) => ShowSprites(item.rarity, ItemIcon.ItemSource(item), loaded);

    protected Task<bool> ShowEquipment(_SD_EquipmentMaster piece, Action? loaded = null) =>
        ShowSprites(piece.rarity, ItemIcon.EquipmentSource(piece.equipment_category, piece.icon_id), loaded);

    protected Task<bool> ShowCharacter(_SD_CharaMaster chara, Action? loaded = null) =>
        ShowSprites(chara.awaken_num, ItemIcon.CharacterSource(chara.gra_id), loaded);

    protected Task<bool> ShowTitle(_SD_PlayerBadgeMaster title, Action? loaded = null) =>
        ShowSprites(title.player_title_rarity, ItemIcon.ItemSource(DefineTexture.PLAYER_TITLE_ICON_ID), loaded);

    protected Task _setIconBG(ItemIcon.IconPathSet source) => Show(iconBackground, source);

    protected Task _setIconImage(ItemIcon.IconPathSet source) => Show(iconImage, source);

    /// <summary>Tells that it has loaded also when there is nothing to see, or a list would wait for ever.</summary>
    private async Task<bool> ShowSprites(int rarity, ItemIcon.IconPathSet source, Action? loaded)
    {
        await Task.WhenAll(_setIconBG(ItemIcon.FrameSource(rarity)), _setIconImage(source));
        loaded?.Invoke();
        return iconImage?.Sprite != null;
    }

    private static Task Show(Image? image, ItemIcon.IconPathSet source) => image?.ShowSprite(source.m_SpriteAtlas, source.m_Icon) ?? Task.CompletedTask;
}
