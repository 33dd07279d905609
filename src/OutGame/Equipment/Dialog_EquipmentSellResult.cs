using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the sale has brought.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIPMENT_SELL_RESULT)]
public sealed class Dialog_EquipmentSellResult : Dialog_OneButton
{
    private const int VIEW_MAX = 999_999;

    private Label _value = null!;

    public void SetData(int value)
    {
        _value.Text = $"{Math.Min(value, VIEW_MAX):N0}";
        _value.Color = (value > VIEW_MAX ? DefineFontColor.ORVEL_OVERFLOW : DefineFontColor.ORVEL_WHITE).Color;
    }
}
