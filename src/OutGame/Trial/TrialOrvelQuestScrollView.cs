/*
 * Gives each row the tap handler before the base class fills it; a handler set later reaches a row
 * when it is shown again.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The open floors, the highest at the top.</summary>
public sealed class TrialOrvelQuestScrollView : RowList<TrialOrvelQuestScrollListItem, TrialOrvelFloorData>
{
    public Action<QuestData>? QuestChosen { get; set; }

    protected override void Show(TrialOrvelQuestScrollListItem row, TrialOrvelFloorData floor)
    {
        row.QuestChosen = QuestChosen;
        base.Show(row, floor);
    }
}
