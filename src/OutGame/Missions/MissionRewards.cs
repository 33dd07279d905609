using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Takes the reward of a mission and shows it.</summary>
public static class MissionRewards
{
    /// <summary>Whether the player has room for the reward. If not, he is told so.</summary>
    public static async Task<bool> CheckRoom(MissionData mission)
    {
        if (mission.RewardType is not (missionmaster_item_type_DEF.ITEM or missionmaster_item_type_DEF.CHAR_SOUL))
            return true;
        var held = PlayerDataStore.DataStore.Items.Count(mission.RewardID, 0);
        if (held <= OutGameUserData.Instance.GetMaxNum() - mission.RewardNum)
            return true;
        await Manager_MenuAndDialog.Instance.Tell("受けとれません", "これ以上持てないアイテムです。\n使ってから、もう一度どうぞ。", "OK");
        return false;
    }

    /// <summary>Takes a mission's reward and shows it; false when it has run out meanwhile.</summary>
    /// <param name="taken">Told as soon as the player has the rewards of these missions.</param>
    public static async Task<bool> Take(MissionData mission, Action<IReadOnlyCollection<long>> taken)
    {
        if (!await CheckRoom(mission))
            return true;
        var answer = await Receive([mission]);
        taken(answer.received_ids ?? []);
        if (answer.received_ids is not { Count: > 0 })
            return false;
        await Show(mission, answer.items ?? []);
        return true;
    }

    /// <summary>The same for several missions; false when one of them has run out.</summary>
    public static async Task<bool> TakeAll(MissionData[] missions, Action<IReadOnlyCollection<long>> taken)
    {
        var answer = await Receive(missions);
        taken(answer.received_ids ?? []);
        MissionData[] received = [.. missions.Where(mission => answer.received_ids?.Contains(mission.ID) == true)];
        if (received.Length > 0 && await ShowAll(received) is { IsAgreed: true })
            await ReceivedCharacters.Present(answer.items ?? []);
        return received.Length == missions.Length;
    }

    /// <summary>Ends when the player has the rewards; they are still to be shown to him. Those that have run out are not among them.</summary>
    public static async Task<GetMissionRewardResult> Receive(IEnumerable<MissionData> missions)
    {
        using var guard = new TouchGuardScope();
        var answer = await DefineNetwork.GetMissionRewardAsync(new GetMissionRewardRequest([.. missions.Select(static mission => (long)mission.ID)]));
        ReceivedItems.Ring(answer.items?.Select(static item => item.master_id) ?? []);
        return answer;
    }

    public static async Task Show(MissionData mission, IReadOnlyCollection<Item> items)
    {
        if (items.Count == 0)
            return;
        var screens = Manager_MenuAndDialog.Instance;
        if (mission.RewardType == missionmaster_item_type_DEF.PLAYER_TITLE)
            await screens.ShowDialog<Dialog_TitleReceiveReward>(dialog => dialog.SetData([mission.RewardID], mission.MissionName));
        else if (mission.RewardType != missionmaster_item_type_DEF.CHAR
            && await screens.ShowDialog<Dialog_MissionReceiveReward>(dialog => dialog.SetData(mission)) is { IsAgreed: false })
            return;
        await ReceivedCharacters.Present(items);
    }

    private static Task<Dialog_MissionAllReceiveReward?> ShowAll(MissionData[] received) =>
        Manager_MenuAndDialog.Instance.ShowDialog<Dialog_MissionAllReceiveReward>(dialog => dialog.SetData(received.Select(static mission => mission.ItemIconData)));
}
