using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.Game;

/// <summary>Opens the screen that tells more about something.</summary>
public static class ItemDetail
{
    public static void Open(ITEM_CATEGORY category, int masterID)
    {
        var screens = Manager_MenuAndDialog.Instance;
        if (screens.IsEnableEvent)
            return;
        var masters = MasterDataStore.Instance;
        if (category == ITEM_CATEGORY.CHARACTER)
            screens.CreateMenu<OutGame_CharacterDetailUI>(DefineOutGameUI.CHARACTER_DETAIL);
        else if (category == ITEM_CATEGORY.EQUIPMENT && EquipDataCalculator.MakeEquipData_DefaultParam(masterID) is { } piece)
            screens.CreateDialog<Dialog_CommonEquipmentDetail>(DefineOutGameUI.DIALOG_COMMON_EQUIPMENT_DETAIL, dialog => dialog.SetData(piece));
        else if (category == ITEM_CATEGORY.TITLE && masters.GetPlayerBadgeMaster(masterID) is { } title)
            screens.CreateDialog<Dialog_CommonItemDetail>(DefineOutGameUI.DIALOG_COMMON_ITEM_DETAIL, dialog => dialog.SetData(title));
        else
            screens.CreateDialog<Dialog_CommonItemDetail>(DefineOutGameUI.DIALOG_COMMON_ITEM_DETAIL, dialog => dialog.SetData(masterID));
    }
}
