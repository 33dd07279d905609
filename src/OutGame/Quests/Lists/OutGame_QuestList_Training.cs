/*
 * Adds to the shared quest list a button that opens the exchange shop, shown only where the area's
 * master flag is not 0.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests of a training place.</summary>
public sealed class OutGame_QuestList_Training : QuestList_Base
{
    private SceneObject _shopButton = null!;

    public void OnShop()
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_ShopUI>();
    }

    protected override void ShowRemarks() => _shopButton.IsOn = Area.model.master.exchange_shop_display_flag != 0;
}
