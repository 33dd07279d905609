/*
 * Keeps the present wave's enemies in EnemyList and answers the battle's questions about them: who
 * lives, whether there is a boss, whether the wave is beaten and another follows. Init comes
 * first, because it fetches the wave table and works out the strength factor that each enemy
 * receives when it joins. The fallen stay in the list until the next wave, so a position serves as
 * an enemy's number, and the questions about the living filter by isHP0. Answers are worked out
 * anew at each call.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The enemies of the present wave, and the waves that follow.</summary>
public sealed partial class EnemysManager : Component
{
    private _SD_EnemyWaveMaster _waveData = null!;
    private _SD_EnemyGroupMaster? _groupData;
    private float _paramUpRatio = 1;
    /// <summary>
    /// Counted from 0, as it is the index into the wave table's groups and positions.
    /// </summary>
    private int _wavecount;

    public OrvelBattleMain battlemainobj { get; private set; } = null!;

    /// <summary>By their numbers. Who has fallen keeps the place.</summary>
    public List<EnemyManager> EnemyList { get; } = [];

    public int wavecountmax => _waveData.wave_num;

    /// <summary>A boss gives its last show.</summary>
    public bool IsBossFinishing { get; set; }

    public void Init(OrvelBattleMain battleMain)
    {
        battlemainobj = battleMain;
        var quest = battleMain.modelData.QuestData!;
        _waveData = MasterDataStore.Instance.GetEnemyWaveData(quest.enemy_wave_id) ?? throw new InvalidOperationException($"There are no waves {quest.enemy_wave_id}.");
        // The factor is 1 unless the quest is listed as a trial and the player has a status for
        // its area; then it follows from the number of loops in that status.
        _paramUpRatio = MasterDataStore.Instance.GetAllTrialQuestMaster().Any(x => x.quest_master_id == quest.ID)
            && PlayerDataStore.DataStore.TrialStatus.TryGetValue(quest.quest_area_id, out var trial)
            ? MasterDataStore.Instance.GetTrialEnemyScaleRate(quest.quest_area_id, trial.loop_num) : 1;
    }

    /// <summary>
    /// A number out of range gives null, so callers may pass -1 for no target.
    /// </summary>
    public EnemyManager? GetEnemyByManageNum(int index) => index >= 0 && index < EnemyList.Count ? EnemyList[index] : null;

    /// <summary>
    /// Builds a new list at each call, so a caller may remove from it, as CloseUp does.
    /// </summary>
    public List<EnemyManager> GetEnemyAliveList() => [.. EnemyList.Where(static x => !x.isHP0())];

    public int GetEnemyAliveCount() => GetEnemyAliveList().Count;

    public int GetTargetEnemyAliveCount(int enemyId) => GetEnemyAliveList().Count(x => x.GetEnemyData.ID == enemyId);

    public int CheckCount_Race(int race) => GetEnemyAliveList().Count(x => x.GetEnemyData.race == race);

    public int CheckCount_Attribute(int attribute) => GetEnemyAliveList().Count(x => x.GetEnemyData.attribute == attribute);

    /// <summary>Counted from 1.</summary>
    public int NowWaveCount() => _wavecount + 1;

    /// <summary>
    /// With three waves, counts 0 and 1 have a next wave; at 2 the test is 3 &lt; 3, and the wave
    /// is the last.
    /// </summary>
    public bool isNextWave() => _wavecount + 1 < wavecountmax;

    public bool isLastWave() => !isNextWave();

    /// <summary>
    /// HP plays no part here: a wave with a fallen boss remains a boss wave until the list is
    /// cleared.
    /// </summary>
    public bool isBossWave() => Boss != null;

    /// <summary>With its bosses the wave is beaten, whoever else still stands.</summary>
    public bool isDefeatWave()
    {
        var isBoss = isBossWave();
        // With the boss at 0 HP and a helper at 500 this is true; in a wave without a boss the
        // same helper would make it false. An empty list counts as beaten.
        return EnemyList.All(x => x.isHP0() || (isBoss && !x.IsBoss));
    }

    public bool IsDefeatBossWave() => isBossWave() && isDefeatWave();

    public bool IsDefeatLastWave() => isLastWave() && isDefeatWave();

    public bool isTutorialBattleDefeatOne() => EnemyList.Any(static x => x.isHP0());

    public bool isTutorialBattleRemainOne() => GetEnemyAliveCount() == 1;

    public int BossVoiceCharaID => Boss?.GetEnemyData.chara_id ?? 0;

    public int BossVoiceAppearCount => Boss?.GetEnemyData.appearance_num ?? 0;

    /// <summary>The boss of a wave, counted from 1; none for a wave without.</summary>
    public _SD_EnemyMaster? getBossDataByWaveCount(int wave) => wave < 1 || wave > _waveData.enemy_group_id.Length ? null
        : EnemiesOf(_waveData.enemy_group_id[wave - 1]).FirstOrDefault(static x => x.bossflag != 0);

    public void PlayBossVoicePlayFlagReset()
    {
        foreach (var enemy in EnemyList)
            enemy.PlayVoicePlayFlagReset();
    }

    public void PlayBossDamageVoice() => Boss?.PlayDamageVoice();

    public void SetContinueReset()
    {
        foreach (var enemy in EnemyList)
            enemy.SetContinueReset();
    }

    public void UpdateBuffIconViewAll()
    {
        foreach (var enemy in EnemyList)
            enemy.UpdateBuffIconView();
    }

    public List<OrvelObjectLogManager.EnemyLogData> GetStatusForLog() => [.. EnemyList.Select(static x => x.GetStatusForLog())];

    public void RefreshStatusByLog(IReadOnlyDictionary<int, OrvelObjectLogManager.EnemyLogData> loglist)
    {
        // The enemy is found by the number inside the entry, not by the dictionary's key, and
        // entries without a matching enemy are passed over.
        foreach (var logged in loglist.Values)
            GetEnemyByManageNum(logged.manageNum)?.RefreshStatusByLog(logged);
    }

    private EnemyManager? Boss => EnemyList.FirstOrDefault(static x => x.IsBoss);

    /// <summary>
    /// Reads the master tables rather than EnemyList, so it also works for waves that are not
    /// loaded. Group 0, ids of 0 or less and ids without a master yield nothing; OfType drops the
    /// nulls.
    /// </summary>
    private static IEnumerable<_SD_EnemyMaster> EnemiesOf(int group) => group == 0 ? []
        : (MasterDataStore.Instance.GetEnemyGroupData(group)?.enemy_id ?? []).Where(static x => x > 0).Select(static x => MasterDataStore.Instance.GetEnemyData(x)).OfType<_SD_EnemyMaster>();
}
