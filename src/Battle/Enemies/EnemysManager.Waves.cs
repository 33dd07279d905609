/*
 * Loads enemies into EnemyList and makes them appear, which are two separate steps. For the first
 * wave InitFirstWaveEnemy loads, and InitUpdatePosition or FirstWaveStartBossAppear shows the
 * result; NextSetWave does both for later waves, and SummonEnemy adds one to a running wave. The
 * loads share isEnemysLoaded: they lower it at the start and raise it in a finally, so the
 * coroutines that wait for it go on after a failure too. Init must have run before, since LoadWave
 * reads the wave table.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Brings enemies onto the field: wave by wave, and by summons.</summary>
public sealed partial class EnemysManager
{
    /// <summary>
    /// Summon, and CloseUp when no layout fits, look for a layout with this many places by First,
    /// so the list must hold at least one or they throw.
    /// </summary>
    public const int MostEnemies = 3;

    /// <summary>The places of each wave, by the number that the tables give them.</summary>
    private readonly List<EnemyPositionLayout> _enemyPositionListAll = [];
    private readonly EnemyManager _enemyPrefab = null!;
    private readonly EnemyUIBase _enemyUIPrefab = null!, _bossEnemyUIPrefab = null!;
    private readonly BossAppearEvent? _bossAppearEvent;
    private bool _isIntroducingBoss;

    /// <summary>Everybody of the wave has arrived, or cannot.</summary>
    public bool isEnemysLoaded { get; private set; } = true;

    /// <summary>
    /// Raised before the coroutine starts and lowered in the finally of LetBossAppear, so it also
    /// falls when the wave turns out to have no boss.
    /// </summary>
    public bool isFirstWaveStartBossAppearPlaying { get; private set; }

    /// <summary>A boss makes its entrance.</summary>
    public bool IsEnemyPerformingProcess() => _bossAppearEvent is { IsPlaying: true } || _isIntroducingBoss;

    public void InitFirstWaveEnemy() => LoadWave();

    /// <summary>Lets the loaded wave appear.</summary>
    public void InitUpdatePosition()
    {
        battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_ENEMYAPPEAR);
        foreach (var enemy in EnemyList)
            enemy.Appear();
    }

    public void FirstWaveStartBossAppear()
    {
        isFirstWaveStartBossAppearPlaying = true;
        Start(LetBossAppear());
    }

    /// <summary>The beaten wave makes way for the next one.</summary>
    public IEnumerator NextSetWave()
    {
        foreach (var enemy in EnemyList)
            enemy.Object.Destroy();
        // Numbers are positions in this list, so the new wave counts from 0 again. The target is
        // reset next because its number would otherwise point at a newcomer.
        EnemyList.Clear();
        battlemainobj.uiController.ResetTargetedEnemy();
        _wavecount++;
        LoadWave();
        if (!string.IsNullOrWhiteSpace(_groupData?.bgm_id))
            AudioManager.InstanceOrNone?.PlayBGM(_groupData.bgm_id, 0, 0.5f);
        // LoadWave lowers the flag before its first await, so this loop cannot slip past on the
        // old value. The boss check below needs the wait, as it looks through EnemyList.
        while (!isEnemysLoaded)
            yield return null;
        if (isBossWave())
            yield return Start(LetBossAppear());
        else
            InitUpdatePosition();
    }

    /// <summary>Another enemy joins the wave; the others close up, and the player's target stays.</summary>
    public void SummonEnemy(int enemyId, Action? bgEndCallback) => Start(Summon(enemyId, bgEndCallback));

    private void LoadWave()
    {
        _groupData = MasterDataStore.Instance.GetEnemyGroupData(_waveData.enemy_group_id[_wavecount]);
        var layout = _enemyPositionListAll[_waveData.enemy_position_id[_wavecount]].Places;
        // Zeros in the table are empty slots and take up no place: [12, 0, 15] puts 12 at the
        // first place and 15 at the second. A missing group gives an empty wave.
        LoadWave([.. (_groupData?.enemy_id ?? []).Where(static x => x != 0)], layout).Forget(this);
    }

    private async Task LoadWave(int[] enemies, IReadOnlyList<EnemyPositionSettingData> layout)
    {
        isEnemysLoaded = false;
        try
        {
            // WhenAll returns the results in the order of the ids, whichever load ends first, so
            // numbers and places follow the table. Nobody joins until all are loaded, and one
            // failed load keeps the whole wave out. Enemies beyond the layout share its last
            // place: with two places the third enemy (i = 2) gets index 1.
            foreach (var (i, loaded) in (await Task.WhenAll(Array.ConvertAll(enemies, Load))).Index())
                Join(loaded, layout[Math.Min(i, layout.Count - 1)]);
        }
        catch (Exception error)
        {
            Errors.Report(ToString(), error);
            battlemainobj.uimanager.OpenLoadErrorDialog(error.Message);
        }
        finally { isEnemysLoaded = true; }
    }

    /// <summary>One that is called and cannot come is missed by nobody.</summary>
    private async Task LoadCalled(int enemy, EnemyPositionSettingData place)
    {
        isEnemysLoaded = false;
        try
        {
            Join(await Load(enemy), place);
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_ENEMYAPPEAR);
            // Join appends, so the last entry is the newcomer.
            EnemyList[^1].Appear();
        }
        catch (Exception error)
        {
            Log.Warning($"Nobody comes: {error.Message}");
        }
        finally { isEnemysLoaded = true; }
    }

    private static async Task<(_SD_EnemyMaster, Skeleton, Prefab)> Load(int enemyId)
    {
        var master = MasterDataStore.Instance.GetEnemyData(enemyId) ?? throw new InvalidOperationException($"There is no enemy {enemyId}.");
        // Both loads are started before either is awaited, so they run side by side; the awaits in
        // the return only fetch finished results.
        var (skeleton, body) = (Resources.Load<Skeleton>(SkeletonPathOf(master)), Resources.Load<Prefab>(DefinePaths.INGAME_ENEMY_PREFABPATH(master.gra_id)));
        await Task.WhenAll(skeleton, body);
        return (master, await skeleton, await body);
    }

    private void Join((_SD_EnemyMaster Master, Skeleton Skeleton, Prefab Body) loaded, EnemyPositionSettingData place)
    {
        var enemy = _enemyPrefab.Copy(Object);
        // EnemyList.Count is read before the Add below, so the enemy's number equals its index in
        // the list. GetEnemyByManageNum relies on that.
        enemy.Init(this, EnemyList.Count, loaded.Master, _paramUpRatio);
        var body = loaded.Body.Make<EnemyForEffect>();
        body.Init(enemy, loaded.Skeleton);
        enemy.InitView(place, body, (enemy.IsBoss ? _bossEnemyUIPrefab : _enemyUIPrefab).Copy(enemy.Object));
        EnemyList.Add(enemy);
    }

    internal static string SkeletonPathOf(_SD_EnemyMaster enemy) =>
        enemy.bossflag != 0 ? DefinePaths.INGAME_BOSS_SKELETONPATH(enemy.gra_id) : DefinePaths.INGAME_ENEMY_SKELETONPATH(enemy.gra_id);

    private IEnumerator LetBossAppear()
    {
        // The finally covers each way out, the early one without a boss included.
        // _isIntroducingBoss therefore stays up through the boss's entrance and until the others
        // have been told to appear.
        try
        {
            if (Boss is not { } boss)
                yield break;
            if (battlemainobj.IntroduceBoss() is { } introduction)
            {
                _isIntroducingBoss = true;
                yield return introduction;
            }
            if (_bossAppearEvent != null)
                yield return Start(_bossAppearEvent.Play(boss));
            else
                boss.Appear();
            foreach (var enemy in EnemyList.Where(static x => !x.IsBoss))
                enemy.Appear();
        }
        finally { isFirstWaveStartBossAppearPlaying = _isIntroducingBoss = false; }
    }

    private IEnumerator Summon(int enemyId, Action? bgEndCallback)
    {
        // Remembered before the wait and the load, and put back at the end only if that enemy
        // still stands; otherwise the target becomes -1, for none.
        var target = battlemainobj.targetedEnemy;
        while (!isEnemysLoaded)
            yield return null;
        var places = _enemyPositionListAll.First(static x => x.Places.Count == MostEnemies).Places;
        var taken = GetEnemyAliveList().ConvertAll(static x => x.positionSettingData);
        // Takes the first place where no living enemy stands, or the first of all when each is
        // taken. Places of the fallen count as free.
        yield return LoadCalled(enemyId, places.Find(x => !taken.Contains(x)) ?? places[0]);
        if (!isBossWave())
            CloseUp(isSoft: true);
        battlemainobj.targetedEnemy = GetEnemyByManageNum(target) is { } aimed && !aimed.isHP0() ? target : -1;
        bgEndCallback?.Invoke();
    }

    /// <summary>Who is left takes the places of a wave of that size, each the nearest one.</summary>
    private void CloseUp(bool isSoft)
    {
        // This is a fresh list, so the removals below do not touch EnemyList.
        var alive = GetEnemyAliveList();
        // If no layout has as many places as there are survivors, only one place is handed out,
        // the first of a layout for MostEnemies.
        var layout = _enemyPositionListAll.Find(x => x.Places.Count == alive.Count)?.Places
            ?? [_enemyPositionListAll.First(static x => x.Places.Count == MostEnemies).Places[0]];
        foreach (var place in layout)
        {
            // Places are filled in layout order, each by the nearest enemy not yet placed. With
            // survivors at x = 0 and 10 and places at 4 and 9, the first place compares 16 with 36
            // and takes the one at 0, which leaves 9 to the other. MinBy gives null once nobody is
            // left.
            if (alive.MinBy(x => Vector2.DistanceSquared(x.positionSettingData.BasePosition, place.BasePosition)) is not { } nearest)
                return;
            alive.Remove(nearest);
            if (nearest.positionSettingData != place)
                nearest.MoveTo(place, isSoft);
        }
    }
}
