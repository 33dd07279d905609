using Orvel.Game;
using Orvel.Masters;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.InGame;

/// <summary>Remembers the points of an event before a battle, and finds the rewards that they have reached since.</summary>
public sealed class EventQuestNotificationHelper
{
    private _SD_EventMaster? _event;
    private int _pointsBefore;

    private int Points => _event == null ? 0 : PlayerDataStore.DataStore.Items.Count(_event.event_point_id, 0);

    public void Initialize()
    {
        _event = Parameter.totalPointEventID is { } id and not 0 ? MasterDataStore.Instance.GetEventMaster(id) : null;
        _pointsBefore = Points;
    }

    /// <summary>The best of them, and how many there are; none without any.</summary>
    public (_SD_EventCumulativeRewardMaster Best, int Count)? FindReached()
    {
        if (_event == null)
            return null;
        var points = Points;
        var reached = (MasterDataStore.Instance.GetEventCumulativeRewardData_FromEventID(_event.ID) ?? [])
            .Where(x => x.required_point > _pointsBefore && x.required_point <= points)
            .OrderBy(static x => x.required_point)
            .ToArray();
        return reached.MaxBy(static x => (ValueOf(x), x.required_point)) is { item_num: > 0 } best ? (best, reached.Length) : null;
    }

    /// <summary>Characters come first, then their souls, other things, and items by their kind and rarity.</summary>
    private static int ValueOf(_SD_EventCumulativeRewardMaster reward) => (DefineEtc.ITEM_CATEGORY)reward.item_category switch
    {
        DefineEtc.ITEM_CATEGORY.CHARACTER => 1000,
        DefineEtc.ITEM_CATEGORY.SOUL => 900,
        DefineEtc.ITEM_CATEGORY.ITEM => MasterDataStore.Instance.GetItemData(reward.item_id) is { } item ? ValueOf(item) : 0,
        _ => 800,
    };

    private static int ValueOf(_SD_ItemMaster item) => item.rarity + item.item_type switch
    {
        itemmaster_item_type_DEF.REAL_MONEY => 400,
        itemmaster_item_type_DEF.TICKET => 300,
        itemmaster_item_type_DEF.EVENT_ITEM => 200,
        itemmaster_item_type_DEF.EXP or itemmaster_item_type_DEF.MATERIAL_C or itemmaster_item_type_DEF.MATERIAL_E => 100,
        _ => 0,
    };
}
