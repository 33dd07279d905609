/*
 * Brings objects down on the structure, drops lock-on blocks that are due, and puts logged rocks
 * back. LetFall takes its objects from the block pool and returns each with a function through
 * which the caller sets what the first touch does. It also notes where the new objects begin in
 * the spawn list and arms a flag; ShakeByRock uses both to shake the camera once per drop.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>What enemies let fall on the structure.</summary>
public sealed partial class FieldStatusManager
{
    private const float CometMass = 1.5f, DepthStep = 0.01f;
    private const string CometTail = "tail";

    /// <summary>Drops so many things of a status over the field. Each answers, and takes what is due at its first touch.</summary>
    public List<(OrvelObjectBase Fallen, Action<Action> WhenStriking)> LetFall(FieldStatus status, int count)
    {
        if (FallSound(status.StatusType) is { } sound)
            battlemainobj.PlaySEMain(sound);
        // Read before anything drops, since Take lengthens this list. With 12 objects present,
        // indexes 0 to 11 are old and those from 12 on belong to the drop.
        CheckRockBeforeHitIndex = battlemainobj.blockController.SpawnorvelObjects.Count;
        var fallen = new List<(OrvelObjectBase, Action<Action>)>();
        for (var i = 0; i < count; i++)
        {
            var place = battlemainobj.mainCamera.Object.ToWorld(FieldStatusViewManagerObj.GetDisturbRockSpawnPosOne(i));
            if (status.StatusType == FieldStatus.FIELDSTATUS_COMET)
                fallen.Add(DropComet(status, place));
            else if (FieldStatusViewManagerObj.FindFalling(status.StatusType) is { } original)
                fallen.Add(DropRock(original, place));
        }
        IsCheckRockBeforeHit = true;
        return fallen;
    }

    /// <summary>Drops one block that enemies have aimed at the structure in an earlier turn. False when none is due.</summary>
    public bool RunOnce_LockOnFallBlock()
    {
        // A status in its last turn is due, but not in the turn that placed it. One is handled per
        // call, so repeat the call until it returns false.
        if (FieldStatusList.Find(x => x is { StatusType: FieldStatus.FIELDSTATUS_LOCKON_FALLBLOCK, EffectTurn: 1 } && x.SpawnedTurnCount != battlemainobj.TurnCount) is not { } due)
            return false;
        if (FieldStatusViewManagerObj.FindObject<DisturbLockOnBlockSpawner>(due) is { } sights)
            battlemainobj.blockController.LockOnBlockGenelate(sights);
        // Done even when no spawner was found; otherwise the next call would meet the same status
        // again.
        Remove([due]);
        return true;
    }

    /// <summary>The first of them that strikes what was there before shakes everything.</summary>
    public void ShakeByRock(OrvelObjectBase rock, OrvelObjectBase? struck)
    {
        // With a border of 12, rock 13 striking block 5 shakes, but striking rock 14 does not and
        // leaves the flag armed. A null struck object passes, because comparing null yields false.
        if (!IsCheckRockBeforeHit || rock.spawnTableIndex < CheckRockBeforeHitIndex || struck?.spawnTableIndex >= CheckRockBeforeHitIndex)
            return;
        IsCheckRockBeforeHit = false;
        battlemainobj.CameraShake();
    }

    public void RockSpawnByLog(OrvelObjectLogManager.OrvelObjectLogData logged)
    {
        if (FieldStatusViewManagerObj.FindFalling(logged.spawnKindNum) is not { } original)
            return;
        // Logged positions are relative to the structure's origin, so the present origin is added
        // back.
        var rock = Take(original, logged.position + battlemainobj.AddgeneOrvelObjectPosition);
        (rock.Object.WorldAngle, rock.Object.Scale) = (logged.rotation, logged.localScale);
        rock.Land();
        rock.Body.IsLive = false;
        // The logged id is restored here, where DropRock has a new one assigned.
        rock.SetId(logged.id);
    }

    /// <summary>Ice is heard when it breaks.</summary>
    private static string? FallSound(int statusType) => statusType switch
    {
        FieldStatus.FIELDSTATUS_COMET => DefineAudio.ASSETNAME_SE_GIMMICK_COMET,
        FieldStatus.FIELDSTATUS_FALLFIREBALL => DefineAudio.ASSETNAME_SE_GIMMICK_FIREBALL,
        FieldStatus.FIELDSTATUS_ROCK_AVALANCHE => DefineAudio.ASSETNAME_SE_GIMMICK_ROCK,
        _ => null,
    };

    private (OrvelObjectBase, Action<Action>) DropRock(DisturbOrvelObject original, Vector2 place)
    {
        var rock = Take(original, place);
        // Each further object gets a lower depth: with a count of 4 it is −0.05.
        rock.Object.Depth = -DepthStep * (battlemainobj.blockController.OrvelObjectNum + 1);
        battlemainobj.blockController.SetNewOrvelObjectId(rock);
        return (rock, x => rock.FirstHitCallback = x);
    }

    private (OrvelObjectBase, Action<Action>) DropComet(FieldStatus status, Vector2 place)
    {
        var comet = battlemainobj.blockController.BlockPool.Get(FieldStatusViewManagerObj.DisturbCometPrefab!, place);
        // A factor setting of 0 counts as 1 and gives a mass of 1.5; 20000 gives 3.
        battlemainobj.blockController.CometBlockGenelate(comet, status.Factor * CometMass, status.FallDamageRateType, status.FallDamage);
        var tail = comet.Object.Child(CometTail);
        tail?.IsOn = true;
        // Nothing is hooked up until the caller hands over its action. The tail, the stop and the
        // quake belong to the same callback and come before that action.
        return (comet, strike => comet.SetFirstHitCallback(() =>
        {
            tail?.IsOn = false;
            comet.Stop();
            battlemainobj.inGameMainQuakeControllerObj.StartBigScaleQuake2();
            strike();
        }));
    }

    private DisturbOrvelObject Take(DisturbOrvelObject original, Vector2 place)
    {
        var rock = battlemainobj.blockController.BlockPool.Get(original, place);
        rock.SetParameter(battlemainobj);
        // Taken before the add, so it equals the rock's own place in the list; ShakeByRock depends
        // on that.
        rock.spawnTableIndex = battlemainobj.blockController.SpawnorvelObjects.Count;
        battlemainobj.blockController.SpawnorvelObjects.Add(rock);
        return rock;
    }
}
