/*
 * Records the status, then runs the quake as a coroutine while the battle waits. The wait is taken
 * before Quake starts and is given back in its finally block, so it spans the shaking, the
 * optional wave and the last recheck of block movement. Shake stores the resting places first and
 * sets each position from them, never from the previous frame.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Shakes the locked blocks and the ground from side to side; the others have to hold on. A strong one raises a wave.</summary>
public sealed class BattleLogicEnemyGimmickObjectEarthquake : BattleLogicEnemyGimmickObjectBase
{
    private const float QUAKETIME = 3, QUAKESPEED = 100, QUAKERANGE = 10, QUAKEPOWER = 0.05f;
    private const int WaveSeed = 31;

    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        Statuses.FieldStatusAdd(status);
        OrvelBattleMainObj.Start(Quake(effect.Value(0), Controller.WaitForDisturbance("an earthquake")));
    }

    private IEnumerator Quake(int wavePower, Action release)
    {
        var (physics, blocks) = (OrvelBattleMainObj.physicsSimulateController, OrvelBattleMainObj.blockController);
        try
        {
            // The movement recheck is opened before anything shakes and is waited for at the end,
            // so the battle goes on only after the blocks have been checked.
            physics.ReCheckRigidMoveStart();
            blocks.IsReCheckMove = true;
            blocks.SetFallStartFall();
            OrvelBattleMainObj.uiController.SetFastMode(false);
            yield return OrvelBattleMainObj.Start(Shake());
            // A missing or zero first value means no wave. The seeded draw gives 0 or 1 and so
            // picks one of two directions.
            if (wavePower > 0)
                yield return OrvelBattleMainObj.Start(Statuses.FieldStatusViewManagerObj.RollWave(wavePower, OrvelBattleMainObj.RandamRangeForMultiInt(0, 2, WaveSeed) == 0));
            yield return OrvelBattleMainObj.Start(physics.ReCheckMoveASync());
        }
        finally { release(); }
    }

    /// <summary>Everything comes back to exactly where it was.</summary>
    private IEnumerator Shake()
    {
        var shaken = OrvelBattleMainObj.blockController.SpawnorvelObjects.Where(static x => x is OrvelObject { isRock: true }).Select(static x => x.Object).ToList();
        if (OrvelBattleMainObj.baseGroundManager.getUseBackGround() is { } ground)
            shaken.Add(ground.Object);
        // Same order as shaken: Place pairs the two lists by index.
        var places = shaken.ConvertAll(static x => x.Position);
        var (angle, speed) = (0f, QUAKESPEED);
        for (var time = QUAKETIME; time > 0; time -= Clock.FrameTime)
        {
            angle += Clock.FrameTime * speed;
            speed -= Clock.FrameTime;
            // The swing starts at 0.05 at most and shrinks with the time left: after 1.5 of 3
            // seconds it is 0.025. The angle grows by about 100 a second and is divided by 10,
            // which gives nearly five swings in all.
            Place(new Vector2(QUAKEPOWER * MathF.Sin(angle / QUAKERANGE) * time / QUAKETIME, 0));
            yield return null;
        }
        Place(Vector2.Zero);

        void Place(Vector2 beside)
        {
            // An object can vanish between two frames, so each one is checked again before it is
            // moved.
            for (var i = 0; i < shaken.Count; i++)
                if (shaken[i].IsAlive())
                    shaken[i].Position = places[i] + beside;
        }
    }
}
