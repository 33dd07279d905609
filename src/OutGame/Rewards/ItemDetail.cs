/*
 * Chooses the detail screen for a reward. An icon's overload passes on its own data, so its actual
 * parameters are shown, while the overload for a category and id builds equipment with default
 * parameters.
 */
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Opens the screen that tells more about something.</summary>
public static class ItemDetail
{
    /// <summary>Tells about the piece of equipment that an icon shows, as it is.</summary>
    public static void Open(ItemIcon icon)
    {
        if (icon.DATA is { } piece)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_CommonEquipmentDetail>(dialog => dialog.SetData(piece));
    }

    public static void Open(ITEM_CATEGORY category, int masterID)
    {
        var screens = Manager_MenuAndDialog.Instance;
        // Nothing is opened while this flag is set; the overload for an icon does not check it.
        if (screens.IsEnableEvent)
            return;
        var masters = MasterDataStore.Instance;
        // Equipment or a title whose data cannot be found falls through to the last branch, where
        // the id is looked up as an item.
        if (category == ITEM_CATEGORY.CHARACTER)
            screens.CreateMenu<OutGame_CharacterDetailUI>(menu => menu.SetDataNoneMyCharacter_DefaultStatus(masterID));
        else if (category == ITEM_CATEGORY.EQUIPMENT && EquipDataCalculator.MakeEquipData_DefaultParam(masterID) is { } piece)
            screens.CreateDialog<Dialog_CommonEquipmentDetail>(dialog => dialog.SetData(piece));
        else if (category == ITEM_CATEGORY.TITLE && masters.GetPlayerBadgeMaster(masterID) is { } title)
            screens.CreateDialog<Dialog_CommonItemDetail>(dialog => dialog.SetData(title));
        else
            screens.CreateDialog<Dialog_CommonItemDetail>(dialog => dialog.SetData(masterID));
    }
}
