using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Lets field statuses be seen: the wind over the whole picture, and the light where a block has fallen out of it.</summary>
public sealed class FieldStatusViewManager : Component
{
    private readonly SceneObject? _blockFallPillar;
    private DisturbEffectControllerBase? _wind;

    private OrvelBattleMain battlemainobj = null!;

    /// <summary>The block that a skill makes to stand on.</summary>
    public OrvelObject? SkillMakeGroundPrefab { get; set; }

    internal void Setup(OrvelBattleMain battleMain) => battlemainobj = battleMain;

    public void DisturbCrossWindViewOnOFF(bool isOn, Action? bgEndCallback)
    {
        if (_wind.IsAlive())
            EnemyDisturbEffectManager.Stop(_wind);
        _wind = isOn ? battlemainobj.uimanager.EnemyDisturbEffectManager
            .Play(EnemyDisturbEffectManager.EnemyDisturb.Wind, isOneShot: false, bgEndCallback, !battlemainobj.isMatchMode) : null;
    }

    /// <summary>Blows the other way.</summary>
    public void DisturbCrossWind_SetFlip(bool isFlipped)
    {
        if (_wind.IsAlive())
            _wind.IsFlipped = isFlipped;
    }

    /// <summary>Stands at the lower edge of the picture, wherever the camera goes.</summary>
    public void SetBlockFallPillarEffect(Vector2 position)
    {
        if (_blockFallPillar?.Copy(battlemainobj.mainCamera.Object) is not { } pillar)
            return;
        pillar.WorldPosition = new(position.X, battlemainobj.mainCamera.FromView(Vector2.Zero).Y);
        pillar.Scale = new(battlemainobj.mainCamera.Size / battlemainobj.BaseCameraSize);
    }
}
