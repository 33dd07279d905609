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
        if (held <= OutGameUserData.Instance.GetMaxNum(mission.RewardID) - mission.RewardNum)
            return true;
        await Manager_MenuAndDialog.Instance.Tell("受けとれません", "これ以上持てないアイテムです。\n使ってから、もう一度どうぞ。", "OK");
        return false;
    }

    /// <summary>Ends when the player has the reward; it is still to be shown to him.</summary>
    public static async Task<IReadOnlyList<Item>> Receive(MissionData mission)
    {
        using var guard = new TouchGuardScope();
        var answer = await DefineNetwork.GetMissionRewardAsync(new GetMissionRewardRequest([mission.ID]));
        OutGameUserData.Instance.UpDateData();
        return answer.items ?? [];
    }

    public static async Task Show(MissionData mission, IReadOnlyList<Item> items)
    {
        if (items.Count == 0)
            return;
        var screens = Manager_MenuAndDialog.Instance;
        await (mission.RewardType switch
        {
            missionmaster_item_type_DEF.PLAYER_TITLE => screens.ShowDialog<Dialog_TitleReceiveReward>(dialog => dialog.SetData([mission.RewardID], mission.MissionName)),
            missionmaster_item_type_DEF.CHAR => MissionStaticMethods.PlayCharaGetEffect(items[0]),
            _ => screens.ShowDialog<Dialog_CommonReceiveReward>(dialog => dialog.SetData([mission.ItemIconData], mission.MissionName)),
        });
        if (DefineNetwork.TryConversion_ForItems_First(mission.RewardID, items, out var conversion) && conversion.IsConversion)
            await ReceivedCharacters.ShowSouls(conversion);
    }
}
