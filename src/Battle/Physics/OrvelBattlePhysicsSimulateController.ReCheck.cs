using System.Collections;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Lets the structure settle once more after something has moved it.</summary>
public partial class OrvelBattlePhysicsSimulateController
{
    /// <summary>A block that an enemy has aimed at the structure is on its way, or the structure still settles after it.</summary>
    public bool IsFieldStatusRigidMoveEffectUpdateWait { get; private set; }

    /// <summary>Lets one such block go. False when none is due.</summary>
    public bool FieldStatusRigidMoveEffectUpdateStart()
    {
        battleMain.fieldStatusManagerObj.EnemyDefeatRemoveFieldStatus();
        if (!battleMain.fieldStatusManagerObj.RunOnce_LockOnFallBlock())
            return false;
        battleMain.Start(WaitForDropped());
        return true;
    }

    public void ReCheckRigidMoveStart() => Blocks.SetupOrvelObjectsForRigidMove();

    public void ReCheckMoveStart()
    {
        Blocks.IsReCheckMove = true;
        Blocks.SetFallStartFall();
        battleMain.uiController.SetFastMode(false);
        battleMain.Start(ReCheckMoveASync());
    }

    public IEnumerator ReCheckMoveASync()
    {
        try
        {
            while (Blocks.CheckMove())
                yield return null;
            ReCheckRigidMoveEnd();
        }
        finally { Blocks.isFall = Blocks.IsReCheckMove = false; }
        battleMain.UpdateStableOrvelMax();
    }

    /// <summary>Everything rests: the structure becomes solid.</summary>
    public void ReCheckRigidMoveEnd()
    {
        foreach (var placed in Blocks.SpawnorvelObjects)
            placed.Freeze();
        battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_BLOCKCOMBINE);
        Blocks.GeneOrvelObject = null;
        if (battleMain.isTurnUpdate())
            battleMain.uiController.SetFastMode(true);
    }

    private IEnumerator WaitForDropped()
    {
        IsFieldStatusRigidMoveEffectUpdateWait = true;
        try
        {
            while (Blocks.isSpawnedBlockAction)
                yield return null;
            ReCheckRigidMoveStart();
            ReCheckMoveStart();
            while (Blocks.IsReCheckMove)
                yield return null;
        }
        finally { IsFieldStatusRigidMoveEffectUpdateWait = false; }
    }
}
