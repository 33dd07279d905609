using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Shows a master record as a picture on the frame of its rarity. A record that comes later takes over.</summary>
public abstract class Icon_Base : Component
{
    protected Image? iconBackground;
    protected Image? iconImage;

    private int _binds;

    protected Task<bool> ShowItem(_SD_ItemMaster item, Action? loaded = null) => ShowSprites(item.ID, item.rarity, ItemIcon.ItemSource(item), loaded);

    protected Task<bool> ShowEquipment(_SD_EquipmentMaster piece, Action? loaded = null) =>
        ShowSprites(piece.ID, piece.rarity, ItemIcon.EquipmentSource(piece.equipment_category, piece.icon_id), loaded);

    protected Task<bool> ShowCharacter(_SD_CharaMaster chara, Action? loaded = null) =>
        ShowSprites(chara.ID, chara.awaken_num, ItemIcon.CharacterSource(chara.gra_id), loaded);

    protected Task<bool> ShowTitle(_SD_PlayerBadgeMaster title, Action? loaded = null) =>
        ShowSprites(title.ID, title.player_title_rarity, ItemIcon.ItemSource(DefineTexture.PLAYER_TITLE_ICON_ID), loaded);

    protected void _setIconBG(Sprite? sprite) => iconBackground?.Sprite = sprite;

    protected void _setIconImage(Sprite? sprite) => iconImage?.Sprite = sprite;

    /// <summary>Tells that it has loaded also when there is nothing to see, or a list would wait for ever.</summary>
    private async Task<bool> ShowSprites(int masterID, int rarity, ItemIcon.IconPathSet source, Action? loaded)
    {
        var bind = ++_binds;
        var frame = await ItemIcon.LoadSprite(ItemIcon.FrameSource(rarity), masterID);
        var picture = await ItemIcon.LoadSprite(source, masterID);
        if (bind == _binds && this.IsAlive())
        {
            _setIconBG(frame);
            _setIconImage(picture);
        }
        loaded?.Invoke();
        return picture != null;
    }
}
