#pragma warning disable CA1822
using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Quiet stand-ins for disturbances that are not built yet.</summary>
public sealed partial class FieldStatusManager
{
    public bool RunOnce_LockOnFallBlock() => false;
    public void DisturbHorizonLaser_ResetPos() { }
    public void DisturbHorizonLaser_ViewPause(bool isPause) { }
    public void SetEnableBumperCollision(bool on) { }
    public void FogViewOnOFF(bool isOn, Action? bgEndCallback) { }
    public void RockSpawnByLog(OrvelObjectLogManager.OrvelObjectLogData logged) { }
}

public sealed class ThemeBombManager
{
    public Task UpdateAllBombsAsync() => Task.CompletedTask;
    public void RemoveAllBombs() { }
}

public abstract partial class OrvelBattleMain
{
    public void SpawnBlockFireExplosion(SceneObject baseObj) { }
}

public sealed class DisturbLockOnBlockSpawner : Component
{
    public FieldStatusManager.FieldStatus Manage_fieldStatus { get; set; } = null!;
    public Vector2 GetSpawnPos() => Object.WorldPosition;
}

public sealed class DisturbOrvelObject : OrvelObjectBase;

public sealed class BumperObject : Component;
