/*
 * Hands Chosen to a row before the row shows its titles, since the icons take their handler during
 * that step.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>All titles that the player holds.</summary>
public sealed class PlayerTitleList_ScrollView : RowList<PlayerTitleList_ScrollItem, PlayerTitleIcon.Data[]>
{
    public Action<PlayerTitleIcon.Data>? Chosen { get; set; }

    protected override void Show(PlayerTitleList_ScrollItem row, PlayerTitleIcon.Data[] titles)
    {
        row.Chosen = Chosen;
        base.Show(row, titles);
    }
}
