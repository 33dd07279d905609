/*
 * Shows the extras of a draw as a chain of dialogs, each awaited before the next is requested.
 * Mileage has its own dialog; the other three lists share Dialog_GetStepBonus and differ in title
 * and message. Empty lists show nothing.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.Game.DefineEtc;

namespace Orvel.OutGame;

/// <summary>Tells what a draw has brought besides its cards: first mileage, then what came with friends, for the number of draws, and for the button.</summary>
public static class GachaBonusDialogs
{
    public static async Task Show(_SD_GachaCoreMaster gacha, RollGachaOption option)
    {
        foreach (var item in option.mileages)
            await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_GetMile>(dialog => dialog.SetData(item));
        foreach (var item in option.pickup_bonus)
            await Show(item, "ピックアップ特典ゲット！", $"ピックアップ特典の\n{NameOf(item)}\nを入手しました。");
        foreach (var item in option.roll_reward)
            await Show(item, "ガチャ回数特典ゲット！", $"{gacha.gacha_name}の回数が\n{ReachedDraws(gacha)}回に達しましたので\n{Received(item)}");
        foreach (var item in option.button_bonus)
            await Show(item, "追加報酬ゲット！", Received(item));
    }

    private static Task Show(Item item, string title, string message) =>
        Manager_MenuAndDialog.Instance.ShowDialog<Dialog_GetStepBonus>(dialog => dialog.SetData(item, title, message));

    /// <summary>
    /// Characters are counted with 体, other items with 個.
    /// </summary>
    private static string Received(Item item) => $"{NameOf(item)}を\n{item.count}{(item.category_id == (int)ITEM_CATEGORY.CHARACTER ? "体" : "個")}入手しました";

    private static string NameOf(Item item) => new Icon_Reward.Data(item.master_id, (ITEM_CATEGORY)item.category_id, item.count).Name;

    /// <summary>
    /// Takes the highest requirement among rewards the player's store already holds, not the exact
    /// number of draws: with those for 10 and 20 received and 30 open it gives 20, in the message
    /// of each reward. With none received it gives 0.
    /// </summary>
    private static int ReachedDraws(_SD_GachaCoreMaster gacha) => MasterDataStore.Instance.GetGachaRollRewards(gacha.ID)
        .Where(static reward => PlayerDataStore.DataStore.GachaRollRewardStatus.ContainsKey(reward.ID))
        .Select(static reward => reward.required_roll_count)
        .DefaultIfEmpty().Max();
}
