/*
 * Writes, colours and shows or hides the label that an ISetQuantity supplies, so that its
 * implementers need only give the label.
 */
using Orvel.Engine;

namespace Orvel.OutGame;

public static class SetQuantityExtensions
{
    public static void SetValue(this ISetQuantity icon, int value) => icon.GetValueText.Text = $"{value:N0}";

    public static void SetValue_FontColor(this ISetQuantity icon, Color color) => icon.GetValueText.Color = color;

    public static void SetActiveValue(this ISetQuantity icon, bool isOn) => icon.GetValueText.Object.IsOn = isOn;
}
