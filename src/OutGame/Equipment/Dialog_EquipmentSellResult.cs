/*
 * Shows the proceeds of a sale up to 999,999; anything above reads 999,999 in the overflow colour,
 * while exactly that number stays white.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the sale has brought.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_SELL_RESULT)]
public sealed class Dialog_EquipmentSellResult : Dialog_OneButton
{
    private const int VIEW_MAX = 999_999;

    private Icon_BothGetImageQuanity ItemIconObj = null!;

    public void SetData(int value)
    {
        ItemIconObj.SetValue(Math.Min(value, VIEW_MAX));
        ItemIconObj.SetValue_FontColor((value > VIEW_MAX ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color);
    }
}
