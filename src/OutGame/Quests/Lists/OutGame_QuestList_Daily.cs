/*
 * Adds a timetable to the common quest list. ShowRemarks takes the daily message of the listed
 * quest with the lowest ID, spreads its lines over the labels and has the board make room.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The quests that can be played once a day, with what is on the timetable.</summary>
public sealed class OutGame_QuestList_Daily : QuestList_Base
{
    private const float TimetableHeight = 216;

    private readonly List<Label> _lines = [];

    public void OnHelp()
    {
        if (!CanNotAction)
            FeatureExplanations.Show<OutGame_QuestList_Daily>();
    }

    public override void Init()
    {
        base.Init();
        _ = new KpiAccessPage("quest-daily");
    }

    protected override void ShowRemarks()
    {
        var first = Area.Bank.Quests.Where(static quest => quest.IsListed).MinBy(static quest => quest.ID);
        var message = first == null ? null : MasterDataStore.Instance.GetDailyQuestMessage(first.ID)?.message;
        var lines = message?.Split('\n') ?? [];
        // Walks the labels, not the message: two lines on three labels empty the third, and no
        // message empties all.
        foreach (var (place, line) in _lines.Index())
            line.Text = lines.ElementAtOrDefault(place) ?? "";
        _board.MakeRoom(TimetableHeight);
    }
}
