/*
 * Spreads an array of titles over the row's fixed icons and gives each the Chosen handler for
 * taps.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A row of titles.</summary>
public sealed class PlayerTitleList_ScrollItem : Row<PlayerTitleIcon.Data[]>
{
    private PlayerTitleIcon[] icons = [];

    /// <summary>Takes effect with the next records.</summary>
    public Action<PlayerTitleIcon.Data>? Chosen { get; set; }

    protected override void Show(PlayerTitleIcon.Data[] titles)
    {
        // Icons beyond the array are switched off: one title leaves just icon 0.
        for (var i = 0; i < icons.Length; i++)
            if (icons[i].Object.IsOn = i < titles.Length)
                icons[i].SetData(titles[i], Chosen);
    }
}
