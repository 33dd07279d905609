using Orvel.Engine;

namespace Orvel.Game;

/// <summary>An empty place for equipment shows what would fit there.</summary>
public partial class ItemIcon
{
    protected Image? emptyEquipCategryIcon;

    private int currentViewType = -1;

    /// <param name="equipType">The type that the character can wear in this category.</param>
    public async Task SetEmptyIcon(DefineEtc.EQUIP_CATEGORY category, int equipType)
    {
        if (emptyEquipCategryIcon == null)
        {
            Log.Warning("表示対象が設定されていません");
            return;
        }
        var name = DefinePaths.EQUIP_EMPTY_ICON_SpriteName((int)category, equipType);
        var sprite = await Manager_SpriteAtlas.Instance.GetSpriteAsync(DefinePaths.EQUIP_EMPTY_ICON_SPRITEATLASPATH, name, EndToken);
        if (!this.IsAlive())
            return;
        if (sprite == null)
            Log.Error($"{name}がアトラス内に見つかりませんでした");
        currentViewType = sprite == null ? -1 : equipType;
        emptyEquipCategryIcon.Sprite = sprite;
        emptyEquipCategryIcon.Object.IsOn = true;
    }

    public void SetEmptyIconOff() => emptyEquipCategryIcon?.Object.IsOn = false;
}
