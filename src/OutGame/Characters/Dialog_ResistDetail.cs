/*
 * Spreads a character's resistances over a fixed set of rows.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Which conditions a character wards off.</summary>
[Screen(DefineOutGameUI.DIALOG_RESIST_DETAIL)]
public sealed class Dialog_ResistDetail : Dialog_OneButton
{
    private readonly List<DialogParts_ResistItem> m_viewsResist = [];

    public void SetData(IReadOnlyList<int> resistances)
    {
        // Past the end of the list this gives 0, which a row shows as none.
        foreach (var (place, row) in m_viewsResist.Index())
            row.SetData(resistances.ElementAtOrDefault(place));
    }
}
