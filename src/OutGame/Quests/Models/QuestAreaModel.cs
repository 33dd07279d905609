using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>A group of quests that one list shows. What the player has reached in it is asked anew each time.</summary>
public sealed class QuestAreaModel(_SD_QuestAreaMaster master)
{
    private readonly _SD_EventMaster? _event = master.event_id == 0 ? null : MasterDataStore.Instance.GetEventMaster(master.event_id);

    public _SD_QuestAreaMaster master { get; } = master;

    public int ID => master.ID;

    /// <summary><see cref="QuestCategory_DEF"/></summary>
    public int CategoryId => master.quest_category_id;

    /// <summary>0 for an area without an event.</summary>
    public int EventMasterID => master.event_id;

    public DefineEtc.QUEST_EVENTTYPE EventType => (DefineEtc.QUEST_EVENTTYPE)(_event?.event_type ?? 0);

    /// <summary>In Unix seconds; 0 for an event that always runs.</summary>
    public int EventHoldingStart => _event?.start_date ?? 0;

    /// <inheritdoc cref="EventHoldingStart"/>
    public int EventHoldingEnd => _event?.end_date ?? 0;

    /// <summary>Battles there bring points, for which the event has rewards.</summary>
    public bool CollectsPoints => CategoryId is QuestCategory_DEF.EVENT or QuestCategory_DEF.COOP
        && EventType
            is DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_INFO_ONLY
            or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_NO_EXCHANGE or DefineEtc.QUEST_EVENTTYPE.TOTAL_POINT_NO_MISSION;

    public EventBonus eventBonus => new(ID);

    public bool IsStoryQuest => CategoryId == QuestCategory_DEF.STORY;

    /// <summary>The player has come far enough for it.</summary>
    public bool IsReached => PlayerQuests.IsClearedOrNone(master.next_chapter_quest_id);

    /// <summary>Its quests can be played now.</summary>
    public bool IsOpen => IsReached && MasterDataStore.Instance.IsQuestAreaOpen(master, Now);

    /// <summary>Its quests are over, while its rewards still wait.</summary>
    public bool IsEnded => EventHoldingStart != 0 && Now > EventHoldingEnd;

    /// <summary>The area screen shows it.</summary>
    public bool IsListed => CategoryId switch
    {
        QuestCategory_DEF.STORY => IsReached,
        QuestCategory_DEF.EVENT or QuestCategory_DEF.COOP => _event != null && MasterTables.IsEventNotClosed(_event, Now),
        _ => IsOpen,
    };

    /// <summary>The hard quests of a story area come when its story has been told.</summary>
    public bool HasHardQuests => PlayerQuests.IsClearedOrNone(master.required_quest_id);

    public int PlaysLeft => MasterTables.GetPlaysLeft(
        master.limit_category, master.limit_count, PlayerDataStore.DataStore.QuestAreaStatus.GetValueOrDefault(ID)?.play_count ?? 0);

    /// <summary>None for an area that can be played as often as one likes.</summary>
    public int? LimitedPlaysLeft => master.limit_category == PlayLimit.Unlimited ? null : PlaysLeft;

    private static long Now => ServerClock.Instance.GetNowUnixSeconds();
}
