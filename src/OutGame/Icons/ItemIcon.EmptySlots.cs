/*
 * Puts a picture of the wearable type into a place for equipment. SetEmptyIcons goes through the
 * categories and calls SetEmptyIcon only where the type differs from currentViewType, which holds
 * the type loaded last, or -1 for none.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>An empty place for equipment shows what would fit there.</summary>
public partial class ItemIcon
{
    protected Image? emptyEquipCategryIcon;

    private int currentViewType = -1;

    /// <summary>Lets each icon show what its character could wear there.</summary>
    public static Task SetEmptyIcons(CharacterCard.CharacterCardData character, EquipCategoryModel<ItemIcon?> icons)
    {
        var types = character.EquipmentTypes;
        var loading = icons.GetCast((icon, category) =>
            icon == null || icon.currentViewType == types[category] ? Task.CompletedTask : icon.SetEmptyIcon(category, types[category]));
        return Task.WhenAll(loading.weapons, loading.armors, loading.accessories);
    }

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
        // After a failed load the type must not count as shown, or SetEmptyIcons would pass over
        // this icon next time.
        currentViewType = sprite == null ? -1 : equipType;
        emptyEquipCategryIcon.Sprite = sprite;
        // DATA is read after the wait, so the hint stays hidden if the icon has been given a
        // record meanwhile.
        emptyEquipCategryIcon.Object.IsOn = DATA == null;
    }

    public void SetEmptyIconOff()
    {
        // Forgotten too, or SetEmptyIcons would skip the same type and leave the picture hidden.
        currentViewType = -1;
        emptyEquipCategryIcon?.Object.IsOn = false;
    }
}
