using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The ground on which the first block lands.</summary>
public sealed class BaseGroundManager : Component
{
    private const float SafeMargin = 0.5f, UsualSafeWidth = 2;

    private OrvelBattleMain? _battle;
    private BaseGroundObject? _ground;

    /// <summary>The ground stands.</summary>
    public bool initialized { get; private set; }

    public void Init(OrvelBattleMain battle)
    {
        _battle = battle;
        LoadBG(battle, battle.modelData.StageData!.base_id);
    }

    public void LoadBG(OrvelBattleMain battle, int baseId)
    {
        var path = DefinePaths.INGAME_BASEGROUND_PREFABPATH(baseId);
        battle.dataLoadController.AddInGameFinishedUnloadData(path);
        _ground = Prefab.Load(path).Make<BaseGroundObject>(Object);
        initialized = true;
    }

    /// <summary>None before it has been loaded.</summary>
    public BaseGroundObject? getUseBackGround() => _ground;

    public float Top => Bounds.Max.Y;

    /// <summary>What lies beside it is about to fall.</summary>
    public Area getSafeArea()
    {
        if (Bounds is not { Size.X: > 0 } bounds)
            return new Area(new Vector2(-UsualSafeWidth / 2, 0), new Vector2(UsualSafeWidth, 0));
        return new Area(new Vector2(bounds.Min.X - SafeMargin, 0), new Vector2(bounds.Size.X + 2 * SafeMargin, 0));
    }

    /// <summary>The ground goes along when an attack lifts the blocks.</summary>
    public void SwitchLayer(ObjectLayer layer)
    {
        if (_ground != null)
            OrvelBattleMain.SetLayerRecursively(_ground.Object, layer);
    }

    private Area Bounds => _ground?.Get<Collider>()?.Bounds ?? default;
}
