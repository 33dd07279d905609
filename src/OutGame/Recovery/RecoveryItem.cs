using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>A way to recover stamina: for free, with orbs, or with an item.</summary>
/// <param name="ItemMaster">None for what is free.</param>
/// <param name="ItemQuanity">How many of it the player has.</param>
public sealed record RecoveryItem(RECOVERY_STAMINA_TYPE type, _SD_ItemMaster? ItemMaster, int ItemQuanity)
{
    /// <summary>What orbs cost and bring, and what is free.</summary>
    public const int Orbs = 100, ByOrbs = 100, ForFree = 100;

    public string ItemName => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => "無料回復",
        RECOVERY_STAMINA_TYPE.ORB => $"オーブ{Orbs}個で回復",
        _ => $"{ItemMaster!.name}で回復",
    };

    /// <summary>The stamina for one use.</summary>
    public int ItemEffectValue => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => ForFree,
        RECOVERY_STAMINA_TYPE.ORB => ByOrbs,
        _ => ItemMaster!.item_effect,
    };

    public bool ItemLimit_Flag => ItemMaster is { use_limit_flg: 1 };

    /// <summary>Endless for an item without a limit.</summary>
    public TimeSpan ItemLimit_Time =>
        ItemLimit_Flag ? TimeSpan.FromSeconds(ItemMaster!.end_date - ServerClock.Instance.GetNowUnixSeconds()) : TimeSpan.MaxValue;

    public bool IsUsable => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => OutGameUserData.Instance.IsDailyRecovery(),
        RECOVERY_STAMINA_TYPE.ORB => ItemQuanity >= Orbs,
        _ => !IsOver,
    };

    /// <summary>The time in which the item can be used has not come, or has passed.</summary>
    public bool IsOver => ItemLimit_Flag && !new Moment(ServerClock.Instance.GetNowUnixSeconds()).IsWithin(ItemMaster!.start_date, ItemMaster.end_date);

    /// <summary>All ways that the player has; items that end soon come first.</summary>
    public static List<RecoveryItem> List()
    {
        var (masters, player) = (MasterDataStore.Instance, PlayerDataStore.DataStore);
        return
        [
            new(RECOVERY_STAMINA_TYPE.DAILY, null, 1),
            new(RECOVERY_STAMINA_TYPE.ORB, masters.GetItemData(DefineMasterID.ITEM_ORB_FREE), player.AllOrbCount),
            .. masters.GetItemDataByType(itemmaster_item_type_DEF.STAMINA_R)
                .Select(item => new RecoveryItem(RECOVERY_STAMINA_TYPE.ITEM, item, player.Items.Count(item.ID, 0)))
                .Where(static x => x.ItemQuanity > 0 && !x.IsOver)
                .OrderBy(static x => x.ItemLimit_Time)
                .ThenBy(static x => x.ItemMaster!.ID),
        ];
    }

    /// <summary>As many as fill the stamina up, if there are so many; at least one.</summary>
    public int CountUseful(int stamina, int maximum) =>
        Math.Clamp((maximum - stamina + ItemEffectValue - 1) / Math.Max(1, ItemEffectValue), 1, Math.Max(1, ItemQuanity));

    /// <param name="times">How many items are used.</param>
    public RecoverStaminaRequest Request(int times) => type switch
    {
        RECOVERY_STAMINA_TYPE.DAILY => new RecoverStaminaRequest("daily"),
        RECOVERY_STAMINA_TYPE.ORB => new RecoverStaminaRequest("charge"),
        _ => new RecoverStaminaRequest("item", ItemMaster!.ID, times),
    };
}
