/*
 * Loads the master data of the chosen quest and judges its missions. SetQuestData comes first: it
 * fills modelData, from which the title, the turn time and the mission checks read, and it keeps a
 * snapshot of what had been cleared before. The mission checks compare the battle's own counters,
 * such as continues, trick points and tower height, with each mission's target. A mission met now
 * leaves the snapshot as it was.
 */
using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>The quest that is played, and its missions.</summary>
public abstract partial class OrvelBattleMain
{
    private const int Missions = 3;
    private const int CHALLENGEQUEST_STAGEIDMIN = 1001, CHALLENGEQUEST_STAGEIDMAX = 1100;

    /// <summary>Before this battle.</summary>
    public bool isClearedQuest { get; private set; }
    public IReadOnlyList<bool> isClearedQuestMission { get; private set; } = new bool[Missions];

    public int Use_Bg_id { get; protected set; }
    /// <summary>
    /// DropDamage reads this pair at each lost block, so a change during the battle counts from the
    /// next fall. With type 1 the number is a share of the party's maximum hit points, measured
    /// against FieldStatusManager.Whole; with other types it is the damage itself.
    /// </summary>
    public int blockDropDamage_Type { get; set; }
    public int blockDropDamage_Num { get; set; }

    public virtual void SetQuestData()
    {
        // The tutorial brings its own quest, whatever Settings.questID says.
        var quest = isTutorial()
            ? InGameTutorialManagerObj.GetTutorialQuestData()
            : MasterDataStore.Instance.GetQuestData(Settings.questID);
        modelData.QuestData = quest ?? throw new NoticeException($"The quest {Settings.questID} does not exist.");
        modelData.StageData = MasterDataStore.Instance.GetStageData(quest.stage_id)
            ?? throw new NoticeException($"The quest {quest.ID} takes place on the stage {quest.stage_id}, which does not exist.");
        Use_Bg_id = quest.bg_id;
        // The stage decides this, not the quest's ID, and both limits belong to the range: 1100 is
        // a challenge, 1101 is not.
        isChallengeQuest = quest.stage_id is >= CHALLENGEQUEST_STAGEIDMIN and <= CHALLENGEQUEST_STAGEIDMAX;
        PlayBattleMusic(quest);
        (blockDropDamage_Type, blockDropDamage_Num) = (quest.dropdamage_type, quest.dropdamage_num);
        BeginnerSupportManagerObj.SettingData();
        isClearedQuest = PlayerQuests.IsCleared(quest.ID);
        // IsMissionNoted looks up the player's record by modelData.QuestData.ID, so this has to
        // stay below the assignment of the quest.
        isClearedQuestMission = [.. Enumerable.Range(0, Missions).Select(IsMissionNoted)];
    }

    public void SetQuestOpeningTextData()
    {
        if (IsSoloOrCoop && !isTutorial())
            modelData.QuestOpeningTextData = MasterDataStore.Instance.GetQuestOpeningText(Settings.questID);
    }

    public string GetQuestTitle() => modelData.QuestData?.name ?? "";

    /// <summary>Seconds for a turn.</summary>
    public float GetResetTurnTime() => (modelData.QuestData?.gameover_time ?? 0) * STAGEDATA_TOFLOAT_FACTOR;

    /// <summary>
    /// A place outside the snapshot, such as -1 or 3, counts as not cleared instead of throwing.
    /// </summary>
    public bool CheckQuestMissionAlreadyClear(int count) => count >= 0 && count < isClearedQuestMission.Count && isClearedQuestMission[count];

    /// <summary>The mission to win without a continue, as long as nothing has been lost yet.</summary>
    public _SD_QuestMissionMaster? FindMissionLostByContinue() => ContinueCount > 0 ? null
        : Enumerable.Range(0, modelData.QuestData?.quest_mission_id?.Length ?? 0).Where(x => !CheckQuestMissionAlreadyClear(x))
            .Select(modelData.GetQuestMission).FirstOrDefault(static x => x?.quest_mission_type == questmissionmaster_mission_type_DEF.NO_CONTINUE);

    /// <summary>Whether this battle has met the mission in this place.</summary>
    /// <param name="caseOption">The time is judged only with 0, at the end of the battle.</param>
    public bool CheckQuestMissionClear(int count, int caseOption) =>
        modelData.GetQuestMission(count) is { } mission && mission.quest_mission_type switch
        {
            questmissionmaster_mission_type_DEF.NO_CONTINUE => ContinueCount == 0,
            questmissionmaster_mission_type_DEF.TRICK_NUM => trickPlayControllerObj.GetTrickPlayTotalPointInner() >= mission.quest_mission_target_value,
            questmissionmaster_mission_type_DEF.TRICK_COMBO_NUM => trickPlayControllerObj.trickPlayComboCountMax >= mission.quest_mission_target_value,
            questmissionmaster_mission_type_DEF.ORVEL_HIGH => LineManagerObj.GetMaxOrvelHeightMeter() >= mission.quest_mission_target_value,
            questmissionmaster_mission_type_DEF.CLEAR_TIME => caseOption == 0 && (int)uimanager.TurnTimeElapseTotal <= mission.quest_mission_target_value,
            _ => false,
        };

    /// <summary>What the result says of it.</summary>
    public virtual bool HasMetMission(int count) => CheckQuestMissionClear(count, 0);

    /// <summary>
    /// Missions cleared in earlier battles are listed too if this battle meets them again. An empty
    /// place fails the check, so the second lookup only sees places that have a mission. The option
    /// 0 lets the time count, which makes sense only once the battle is over.
    /// </summary>
    public List<int> CheckQuestMissionClearIDs() =>
        [.. Enumerable.Range(0, Missions).Where(x => CheckQuestMissionClear(x, 0)).Select(x => modelData.GetQuestMission(x)!.ID)];

    /// <summary>The server knows that the mission was met, in this battle or before.</summary>
    protected bool IsMissionNoted(int count) =>
        PlayerDataStore.DataStore.QuestMissionStatues.GetValueOrDefault(modelData.QuestData!.ID)?.status is { } missions && count < missions.Count && missions[count];

    /// <summary>
    /// Coop replaces the quest's own music with the raid's; without an audio manager nothing plays.
    /// </summary>
    private void PlayBattleMusic(_SD_QuestMaster quest)
    {
        if (IsCoop)
            AudioManager.InstanceOrNone?.PlayBGM(DefineAudio.BGM_ID.IN_RAID);
        else
            AudioManager.InstanceOrNone?.PlayBGM(quest.bgm_id, 0, 0.5f);
    }
}
