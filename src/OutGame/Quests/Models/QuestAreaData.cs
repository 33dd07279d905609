using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The area that a screen shows, with its quests.</summary>
public sealed record QuestAreaData(QuestDataBank Bank)
{
    public QuestAreaModel model => Bank.Area;

    public int CategoryId => model.CategoryId;

    public DefineEtc.QUEST_EVENTTYPE EventType => model.EventType;

    public int EventMasterID => model.EventMasterID;

    public bool IsStoryQuest => model.IsStoryQuest;
}
