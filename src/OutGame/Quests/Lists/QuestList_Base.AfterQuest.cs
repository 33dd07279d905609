/*
 * Announces the characters received in a quest, then, after a first clear, either promises more
 * story or returns to the areas with the chapter that this quest opens.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player is told when he comes back from a won quest.</summary>
public abstract partial class QuestList_Base
{
    private async Task AfterQuest()
    {
        var received = OutGameBoot.Conversion_ForItems;
        // Emptied before the await, so that a second run meanwhile finds nothing to announce
        // again.
        OutGameBoot.Conversion_ForItems = [];
        await ReceivedCharacters.Announce(received);
        if (!_isFirstClear || record.selectQuest is not { model: var quest })
            return;
        if (quest.master.last_quest_flag != 0)
            await Manager_MenuAndDialog.Instance.Tell("つづく", "お話は まだまだ つづきます。\nつぎの章を お楽しみに！", "とじる");
        else if (SessionData.Instance.quest_Models.Values.FirstOrDefault(bank => bank.Area.IsStoryQuest && bank.Area.master.next_chapter_quest_id == quest.ID) is { } next)
        {
            OutGame_QuestArea.NewChapter = next.Area.ID;
            BackKey();
        }
    }
}
