using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>A way to recover stamina: for free, with orbs, or with items.</summary>
public sealed record StaminaWay(RECOVERY_STAMINA_TYPE Type, _SD_ItemMaster? Item, int Count)
{
    /// <summary>What orbs cost and bring, and what is free.</summary>
    public const int Orbs = 100, ByOrbs = 100, ForFree = 100;

    public string Name => Type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => "おやつで回復",
        RECOVERY_STAMINA_TYPE.ORB => $"オーブ{Orbs}個で回復",
        _ => Item!.name,
    };

    /// <summary>The stamina for one use.</summary>
    public int Effect => Type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => ForFree,
        RECOVERY_STAMINA_TYPE.ORB => ByOrbs,
        _ => Item!.item_effect,
    };

    public bool IsUsable => Type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => OutGameUserData.Instance.IsDailyRecovery(),
        RECOVERY_STAMINA_TYPE.ORB => Count >= Orbs,
        _ => !IsOver,
    };

    /// <summary>The time in which the item can be used has not come, or has passed.</summary>
    public bool IsOver => Item is { use_limit_flg: 1 } && !new Moment(ServerClock.Instance.GetNowUnixSeconds()).IsWithin(Item.start_date, Item.end_date);

    /// <summary>All ways that the player has; items that end soon come first.</summary>
    public static List<StaminaWay> List()
    {
        var (masters, player) = (MasterDataStore.Instance, PlayerDataStore.DataStore);
        return
        [
            new StaminaWay(RECOVERY_STAMINA_TYPE.DAILY, null, 1),
            new StaminaWay(RECOVERY_STAMINA_TYPE.ORB, masters.GetItemData(DefineMasterID.ITEM_ORB_FREE), player.AllOrbCount),
            .. masters.GetItemDataByType(itemmaster_item_type_DEF.STAMINA_R)
                .Select(item => new StaminaWay(RECOVERY_STAMINA_TYPE.ITEM, item, player.Items.Count(item.ID, 0)))
                .Where(static x => x.Count > 0 && !x.IsOver)
                .OrderBy(static x => x.Item!.use_limit_flg == 1 ? x.Item.end_date : int.MaxValue)
                .ThenBy(static x => x.Item!.ID),
        ];
    }

    /// <param name="times">How many items are used.</param>
    public RecoverStaminaRequest Request(int times) => Type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => new RecoverStaminaRequest("daily"),
        RECOVERY_STAMINA_TYPE.ORB => new RecoverStaminaRequest("charge"),
        _ => new RecoverStaminaRequest("item", Item!.ID, times),
    };
}
