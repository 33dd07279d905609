/*
 * Adds the remaining time, buttons and counters of an event to the common quest list.
 * Area.EventType steers most of it: ButtonsOf turns it into three switches, and ShowCounters uses
 * it for the item and box counters, while the points follow CollectsPoints. The button handlers do
 * nothing while CanNotAction holds.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>The quests of an event, with how long it runs, what the player has collected in it, and ways to its other screens.</summary>
public sealed class OutGame_QuestList_Event : QuestList_Base
{
    private const float ButtonsHeight = 112, CounterHeight = 116;

    private QuestArea_ScrollItem_Event_Remain _remain = null!;
    private SceneObject _infoButton = null!;
    private SceneObject _missionButton = null!;
    private SceneObject _exchangeButton = null!;
    private CountBadge _missionBadge = null!;
    private EventItemCounter _items = null!;
    private EventPointCounter _points = null!;
    private EventBoxCounter _box = null!;

    /// <summary>
    /// Looked up at each use. The area must belong to an event that the masters know.
    /// </summary>
    private _SD_EventMaster Event => MasterDataStore.Instance.GetEventMaster(Area.EventMasterID)!;

    public void OnInfo()
    {
        if (!CanNotAction)
            Dialog_WebView.Open(Event.event_info_url, DefineTexts.EVENT_INFO_TITLE);
    }

    public void OnMissions() => Open<OutGame_MissionUI>(static missions => missions.SetTab(MissionMenuTab.Event));

    public void OnExchange() => Open<OutGame_ShopUI>(shop => shop.EnableEventExchangePage(Event.ID));

    public override void BackCash_Call()
    {
        // The screens opened from here, such as the shop, can change what the player holds, so the
        // counters are read again.
        base.BackCash_Call();
        ShowCounters();
    }

    protected override void ShowRemarks()
    {
        _remain.SetRemain(Area);
        (_infoButton.IsOn, _missionButton.IsOn, _exchangeButton.IsOn) = ButtonsOf(Area.EventType);
        // Has to run before the room is worked out, because each counter switches itself on or off
        // in SetData.
        ShowCounters();
        // One counter or several take the same room: 112 + 116 = 228 with any of them on, 112 with
        // none.
        _board.MakeRoom(ButtonsHeight + (_items.Object.IsOn || _points.Object.IsOn || _box.Object.IsOn ? CounterHeight : 0));
    }

    /// <summary>
    /// Types that aren't named, BOX_GACHA among them, get info and missions but no exchange.
    /// </summary>
    private static (bool Info, bool Missions, bool Exchange) ButtonsOf(QUEST_EVENTTYPE type) => type switch
    {
        QUEST_EVENTTYPE.ITEM_ONLY or QUEST_EVENTTYPE.TOTAL_POINT => (true, true, true),
        QUEST_EVENTTYPE.TOTAL_POINT_INFO_ONLY or QUEST_EVENTTYPE.INFO_ONLY => (true, false, false),
        QUEST_EVENTTYPE.TOTAL_POINT_NO_MISSION or QUEST_EVENTTYPE.INFO_EXCHANGE_ONLY => (true, false, true),
        QUEST_EVENTTYPE.EXCHANGE_ONLY => (false, false, true),
        _ => (true, true, false),
    };

    private void ShowCounters()
    {
        // Counts the missions that are shown and whose reward still waits to be fetched.
        _missionBadge.Show(MasterDataStore.Instance.GetEventMissions(Area.EventMasterID, passFlag: 0)
            .Count(static mission => PlayerMissions.IsShown(mission) && PlayerMissions.StateOf(mission.ID) == MISSION_PROGRESS_STATE.NotReceivedReward));
        var type = Area.EventType;
        // A counter that is given null hides itself, so each type shows only what belongs to it.
        _items.SetData(type == QUEST_EVENTTYPE.ITEM_ONLY ? Event : null);
        _points.SetData(Area.model.CollectsPoints ? Event : null);
        _box.SetData(type == QUEST_EVENTTYPE.BOX_GACHA ? Event : null);
        // These types are only logged; the list still appears, with the default buttons.
        if (type is QUEST_EVENTTYPE.RANK_ONLY or QUEST_EVENTTYPE.BOTH or QUEST_EVENTTYPE.DEBUG)
            Log.Error($"{type} is no kind of event that a list can show.");
    }

    private void Open<T>(Action<T>? prepare = null) where T : Menubase
    {
        if (!CanNotAction)
            Manager_MenuAndDialog.Instance.CreateMenu(prepare);
    }
}
