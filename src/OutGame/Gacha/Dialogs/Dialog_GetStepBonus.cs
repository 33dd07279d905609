using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Something that a draw has brought besides its cards. A tap on it tells more.</summary>
[Screen(DefineOutGameUI.DIALOG_GACHA_GETSTEPBONUS)]
public sealed class Dialog_GetStepBonus : Dialog_OneButton
{
    private Icon_Reward bonusItem = null!;
    private Label titleText = null!;
    private Label messageText = null!;
    private SceneObject soulText = null!;

    public void SetData(Item item, string title, string message)
    {
        bonusItem.SetData(new(item.master_id, (ITEM_CATEGORY)item.category_id, item.count));
        (titleText.Text, messageText.Text) = (title, message);
        soulText.IsOn = item.category_id == (int)ITEM_CATEGORY.SOUL;
    }
}
