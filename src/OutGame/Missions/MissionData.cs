using System.Text.Json;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using static Orvel.OutGame.ItemIcon;
using State = Orvel.Game.DefineEtc.MISSION_PROGRESS_STATE;

namespace Orvel.OutGame;

/// <summary>
/// A mission with the player's progress in it. Whether it is cleared the server says; progress is only there to be shown.
/// </summary>
public sealed partial class MissionData
{
    private readonly PlayerMissionStatus m_status;
    private readonly _SD_MissionMaster m_masterData;

    /// <param name="master">Looked up where it is not given, or is another mission's.</param>
    /// <exception cref="ArgumentException">There is no such mission.</exception>
    public MissionData(PlayerMissionStatus status, _SD_MissionMaster? master = null)
    {
        ArgumentNullException.ThrowIfNull(status);
        m_status = status;
        m_masterData = (master?.ID == status.mission_master_id ? master : MasterDataStore.Instance.GetMissionMaster_FromID(status.mission_master_id))
            ?? throw new ArgumentException($"指定されたMissionIDのマスターが存在しません。\nRequest ID is {status.mission_master_id}");
        ItemIconData = ItemIconData.OfReward(RewardType, RewardID, RewardNum);
        SetPeriod();
    }

    /// <summary>The moment from which screens measure the time that is left.</summary>
    public static DateTimeOffset RefreshMenuTime { get; set; }

    public _SD_MissionMaster Master => m_masterData;

    public int ID => m_masterData.ID;

    public string MissionName => m_masterData.mission_name;

    public string MissionText => m_masterData.mission_text;

    /// <summary><see cref="missionmaster_mission_type_DEF"/></summary>
    public int MissionType => m_masterData.mission_type;

    /// <summary><see cref="missionmaster_item_type_DEF"/></summary>
    public int RewardType => m_masterData.reward_type;

    public int RewardID => m_masterData.reward_id;

    public int RewardNum => m_masterData.reward_num;

    public int EventID => m_masterData.event_id;

    public DefineEtc.MISSION_GOTO TransitionDestination => (DefineEtc.MISSION_GOTO)m_masterData.transition_destination;

    public int ProgressCount => m_status.progress_count;

    public int JudgeValue => DefineMasterID.GetJudgeValueForMissionMaster(m_masterData);

    /// <summary>From 0 to 1.</summary>
    public float ProgressLerp => IsClear ? 1 : (float)ProgressCount / JudgeValue;

    public float ProgressLerpPercent => ProgressLerp * 100;

    public State ProgressState => (State)m_status.progress_state;

    /// <summary>Whether its reward has been received or waits.</summary>
    public bool IsClear => IsClear_Internal(m_status);

    public bool IsReceived => IsReceived_Internal(m_status);

    public bool IsRewardReceivable => ProgressState == State.NotReceivedReward;

    /// <summary>The reward, with how many of it.</summary>
    public ItemIconData ItemIconData { get; }

    public _SD_CharaMaster? CharacterMaster => RewardType == missionmaster_item_type_DEF.CHAR ? MasterDataStore.Instance.GetCharaData(RewardID) : null;

    public _SD_PlayerBadgeMaster? PlayerTitleMaster => RewardType == missionmaster_item_type_DEF.PLAYER_TITLE ? MasterDataStore.Instance.GetPlayerBadgeMaster(RewardID) : null;

    /// <summary>The player has not seen it in a list yet.</summary>
    public bool IsFirstView => !SeenMissions().missionMasterId.Contains(ID);

    /// <summary>One for each master, in the same order.</summary>
    public static IEnumerable<MissionData> CreateDatas(IEnumerable<_SD_MissionMaster>? masters) =>
        (masters ?? []).Select(static master => new MissionData(PlayerDataStore.DataStore.Missions.GetValueOrDefault(master.ID) ?? PlayerMissionStatus.CreateFromMaster(master), master));

    public static bool IsClear_Internal(PlayerMissionStatus status)
    {
        ArgumentNullException.ThrowIfNull(status);
        return status.progress_state >= (int)State.NotReceivedReward;
    }

    public static bool IsReceived_Internal(PlayerMissionStatus status)
    {
        ArgumentNullException.ThrowIfNull(status);
        return status.progress_state == (int)State.ReceivedReward;
    }

    /// <summary>Counts for everybody who looks at the player's progress, until the server tells it anew.</summary>
    public void SetReceived() => m_status.progress_state = (int)State.ReceivedReward;

    /// <summary>The device remembers that the player has seen it in a list.</summary>
    public void SetSeen()
    {
        var seen = SeenMissions();
        if (seen.missionMasterId.Contains(ID))
            return;
        seen.missionMasterId.Add(ID);
        CommonPlayerPrefs.SetString(DefinePlayerInfo.PREF_KEY_MISSION_FIRST_VIEW, JsonSerializer.Serialize(seen));
    }

    private static MissionViewData SeenMissions() =>
        CommonPlayerPrefs.GetString(DefinePlayerInfo.PREF_KEY_MISSION_FIRST_VIEW, "") is { Length: > 0 } json && JsonSerializer.Deserialize<MissionViewData>(json) is { } seen ? seen : new();
}
