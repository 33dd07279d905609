/*
 * Passes display requests on to the wave's enemies, either to the whole EnemyList or to the living
 * alone. The one timed piece is the run from the growing tower: StartRunAwayEffect settles the
 * camera and the sound, then starts a RunAway coroutine for each living enemy, which leaves after
 * a few frames and comes back after TimeAway.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What all enemies show together.</summary>
public sealed partial class EnemysManager
{
    private const float TimeAway = 1;
    private const int EarliestRun = 2, LatestRun = 5;

    /// <summary>The player may see whom the party aims at.</summary>
    public bool IsTargetCursorShown { get; set; } = true;

    public bool isHPBarMove() => EnemyList.Any(static x => x.isHPBarMove());

    public bool isTargetButtonDown() => EnemyList.Any(static x => x.isTargetButtonDown);

    public void targetButtonDownReflesh()
    {
        foreach (var enemy in EnemyList)
            enemy.targetButtonDownReflesh();
    }

    public void SetUI(bool on)
    {
        foreach (var enemy in EnemyList)
            enemy.SetUI(on);
    }

    public void SetVisibleForPlaying(bool visible)
    {
        Object.Scale = visible ? Vector2.One : Vector2.Zero;
        // The fallen are left out, so showing the field again does not switch a beaten enemy's
        // body back on.
        foreach (var enemy in EnemyList)
            if (!enemy.isHP0())
                enemy.EnemyForEffectObj?.Object.IsOn = visible;
    }

    public void AllUnvisible() => SetVisibleForPlaying(false);

    public void PlayEffectAll(EnemyEffect effect, Func<EnemyManager, bool>? isMeant = null)
    {
        foreach (var enemy in GetEnemyAliveList().Where(isMeant ?? (static _ => true)))
            enemy.EnemyForEffectObj?.PlayEffect(effect);
    }

    /// <summary>Runs from the growing tower, and is there again when the camera has followed.</summary>
    public void StartRunAwayEffect()
    {
        battlemainobj.CameraMoveObj.IsMainCameraCorrection = battlemainobj.isMatchMode || GetEnemyAliveCount() == 0;
        if (battlemainobj.isMatchMode)
            return;
        if (GetEnemyAliveCount() > 0)
            battlemainobj.PlaySEMain(DefineAudio.ASSETNAME_SE_ENEMYAPPEAR);
        battlemainobj.enemyActionController.EnemyRunAwayEffectStart();
        // The first living enemy with less HP than before the attack is the one that taunts. If
        // nobody was hurt this is null, and no enemy matches it below.
        var struck = GetEnemyAliveList().Find(static x => x.GetNowHP() < x.HpBeforeAttack);
        foreach (var enemy in GetEnemyAliveList())
            Start(RunAway(enemy, taunts: enemy == struck));
    }

    /// <summary>Not all at once.</summary>
    private IEnumerator RunAway(EnemyManager enemy, bool taunts)
    {
        // The number goes in as the seed, so each enemy gets a roll of its own. The + 1 lets
        // LatestRun itself be drawn, which gives 2 to 5 frames.
        for (var frames = battlemainobj.RandamRangeForMultiInt(EarliestRun, LatestRun + 1, enemy.manageNum); frames > 0; frames--)
            yield return null;
        enemy.RunAway(taunts);
        yield return Wait.Seconds(TimeAway);
        // HP is asked again because the enemy may have fallen while it was away.
        if (!enemy.isHP0())
            enemy.Appear();
    }
}
