/*
 * Writes the mileage before and after a conversion with digit grouping, so 12500 reads 12,500;
 * CheckItemConverter opens it when the balance has changed.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Items whose time is over have become mileage.</summary>
[Screen(DefineOutGameUI.DIALOG_CONVERT_MILEAGE)]
public sealed class DialogConvertingMileage : Dialog_OneButton
{
    private Label beforeItemCountText = null!;
    private Label afterItemCountText = null!;

    public void SetData(int before, int after) => (beforeItemCountText.Text, afterItemCountText.Text) = ($"{before:#,0}", $"{after:#,0}");
}
