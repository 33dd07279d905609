/*
 * Keeps the flags, turn counts and covers of a block's states in step. Frost and fire drive each
 * other out, and neither takes hold while IsHeld is true; locking ends both. TurnUpdate counts the
 * turns down and calls the resets when they run out. Show changes a cover only when its look
 * really changes, so a reset may be called on a block that lacks the state. Initialize calls
 * ClearStates, so that a block used again brings nothing along.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What skills and disturbances do to a block: lock, freeze, burn, glue.</summary>
public sealed partial class OrvelObject
{
    /// <summary>
    /// Seconds between the lock covers of successive blocks: order 3 shows its cover after 3 * 0.05
    /// = 0.15 seconds.
    /// </summary>
    private const float LockPause = 0.05f;

    /// <summary>Locked: it never moves again.</summary>
    public bool isRock { get; private set; }

    /// <summary>Locks where it first touches something, or something of an attribute.</summary>
    public bool isAerialRock { get; private set; }
    public int isAerialRockAttribute { get; private set; }

    public bool isFreeze { get; private set; }
    public int freezeTurn { get; private set; }

    public bool isOnFire { get; private set; }
    public int onfireTurn { get; private set; }
    public int onfireDamage { get; private set; }

    public bool IsAdhesive { get; private set; }
    public int adhesiveTurn { get; private set; }

    public bool isMassUp { get; private set; }
    public float massUpParam { get; private set; }

    private bool IsHeld => isRock || isAerialRock || IsAdhesive;

    /// <summary>
    /// Freezing again overwrites the count. TurnUpdate lowers it before testing it: with 2 turns
    /// the first call leaves 1, the second reaches 0 and thaws the block.
    /// </summary>
    public void SetFreeze(int turns)
    {
        if (IsHeld)
            return;
        ResetOnFire();
        (isFreeze, freezeTurn) = (true, turns);
        Collider.Surface = OrvelBattleUtility.Icy;
        Show(BlockLook.Frozen, true);
    }

    public void ResetFreeze()
    {
        (isFreeze, freezeTurn) = (false, 0);
        Collider.Surface = OrvelBattleUtility.Rough;
        Show(BlockLook.Frozen, false);
    }

    public void SetOnFire(int turns, int damage, OrvelBattleMain driver)
    {
        if (IsHeld)
            return;
        // Also puts the rough surface back; without it a burning block would keep the icy one.
        ResetFreeze();
        battlemainobj = driver;
        (isOnFire, onfireTurn, onfireDamage) = (true, turns, damage);
        Show(BlockLook.Burning, true);
    }

    public void ResetOnFire()
    {
        (isOnFire, onfireTurn) = (false, 0);
        Show(BlockLook.Burning, false);
    }

    public void SetRock() => SetRockWithDelay(0);

    /// <summary>Locks the block at once and shows it in its turn.</summary>
    public void SetRockWithDelay(int order)
    {
        // Set before any wait, because SetLive takes IsLive from !isRock and could otherwise wake
        // a block whose cover is still to come.
        isRock = true;
        ResetFreeze();
        ResetOnFire();
        Body.IsLive = false;
        Stop();
        Start(ShowLock(order * LockPause));
    }

    public void SetAerialRock(int attribute)
    {
        // Stands before the early return, so a second call changes the attribute and nothing else.
        isAerialRockAttribute = attribute;
        if (isAerialRock)
            return;
        isAerialRock = true;
        ResetFreeze();
        ResetOnFire();
        ResetAdhesiveBlock();
        Show(BlockLook.Locked, !GetSupportBlockActive());
    }

    public void ResetAerialRock()
    {
        (isAerialRock, isAerialRockAttribute) = (false, 0);
        SetSupportBlock(false);
    }

    public void SetAdhesiveBlock(int turns)
    {
        // A sticky block keeps its running count; a second call does not lengthen it.
        if (IsAdhesive)
            return;
        (IsAdhesive, adhesiveTurn) = (true, turns);
        ResetAerialRock();
        Show(BlockLook.Sticky, true);
    }

    public void ResetAdhesiveBlock()
    {
        (IsAdhesive, adhesiveTurn) = (false, 0);
        Show(BlockLook.Sticky, false);
    }

    public void SetMassUp(float mass)
    {
        (isMassUp, massUpParam) = (true, mass);
        Body.Mass = mass;
    }

    public void SetDefaultMass()
    {
        (isMassUp, massUpParam) = (false, 0);
        Body.Mass = UsualMass;
    }

    /// <summary>The block that ロッカ holds for the player.</summary>
    public void SetSupportBlock(bool on) => Show(BlockLook.Support, on);

    public bool GetSupportBlockActive() => Looks.HasFlag(BlockLook.Support);

    public void SetActiveAdhesivedConnectEffect(bool on) => Show(BlockLook.Glued, on);

    private void ClearStates()
    {
        isRock = isAerialRock = false;
        isAerialRockAttribute = 0;
        ResetFreeze();
        ResetOnFire();
        ResetAdhesiveBlock();
        SetDefaultMass();
        // Takes off the covers that no reset above touches, such as Locked and Support.
        ShowOnly(BlockLook.Plain);
    }

    private IEnumerator ShowLock(float delay)
    {
        if (delay > 0)
            yield return Wait.Seconds(delay);
        Show(BlockLook.Locked, true);
        SetSupportBlock(false);
        // Stickiness goes only as the lock appears; during the wait IsAdhesive can still be true.
        ResetAdhesiveBlock();
        SetActiveAdhesivedConnectEffect(false);
    }
}
