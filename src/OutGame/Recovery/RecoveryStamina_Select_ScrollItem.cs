/*
 * Fills one row of the recovery list from a RecoveryItem, with its icon, name, gain, stock and
 * remaining time.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>A way to recover stamina, to be chosen.</summary>
public sealed class RecoveryStamina_Select_ScrollItem : Row<RecoveryItem>
{
    private readonly Icon_Reward _icon = null!;
    private readonly SceneObject _freeIcon = null!;
    private readonly Label _name = null!, _remark = null!;
    private readonly Button _button = null!;

    protected override void Show(RecoveryItem way)
    {
        // Exactly one of the two icons shows, since the free way has no item master.
        _icon.Object.IsOn = way.ItemMaster != null;
        _freeIcon.IsOn = way.ItemMaster == null;
        if (way.ItemMaster is { } item)
            _icon.SetData(new Icon_Reward.Data(item.ID, ITEM_CATEGORY.ITEM, way.ItemQuanity));
        _name.Text = way.ItemName;
        _remark.Text = $"+{way.ItemEffectValue}"
            + (way.ItemMaster == null ? "" : $"　所持 {DefineTexts.Num2TextAddComma(way.ItemQuanity)}")
            + (way.ItemLimit_Flag ? $"　あと {DefineDateTime.GetLimitTime(way.ItemLimit_Time)}" : "");
        // A way that cannot be used stays in the list, but its button is off, as for orbs when the
        // player has 99 and 100 are needed.
        _button.IsInteractable = way.IsUsable;
    }
}
