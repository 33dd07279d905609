/*
 * Hands the draws of a gacha to the buttons in order, all with the same callback, and switches off
 * the buttons left over.
 */
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Up to three buttons that draw. One or two are larger and stand further apart.</summary>
public sealed class GachaTopButtonGroup : Component
{
    private const float LargeScale = 1.25f, WideSpacing = 150, NarrowSpacing = 25;

    private readonly List<GachaRollButton> gachaRollButtonList = [];
    private RowLayout horizontalLayout = null!;

    public void Show(GachaDraw[] draws, Action<GachaDraw> draw)
    {
        // With three buttons, two draws get scale 1.25 and spacing 150, three get 1 and 25. Draws
        // beyond the last button are not shown.
        var isFull = draws.Length >= gachaRollButtonList.Count;
        horizontalLayout.Spacing = isFull ? NarrowSpacing : WideSpacing;
        for (var i = 0; i < gachaRollButtonList.Count; i++)
        {
            var button = gachaRollButtonList[i];
            button.Object.IsOn = i < draws.Length;
            if (i < draws.Length)
                button.Show(draws[i], isFull ? 1 : LargeScale, draw);
        }
    }
}
