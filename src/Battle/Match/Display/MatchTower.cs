using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// The other side's tower. It is a picture: its blocks are moved to where they were told to be, and nothing waits for them.
/// </summary>
public sealed class MatchTower : Component
{
    /// <summary>How much of the way to its place a block glides in a frame.</summary>
    private const float Glide = 0.4f;
    private const float LeastSize = 3.7f, GroundInView = 0.5f, TopInView = 0.4f;

    /// <summary>Where no camera of the battle looks.</summary>
    private static readonly Vector2 Place = new(-200, 0);

    private readonly Dictionary<int, (OrvelObject Block, SharedBlock Told)> _blocks = [];
    private OrvelBattleMain _battle = null!;
    private Camera _camera = null!;
    private OrvelObject? _held;

    public static MatchTower Make(OrvelBattleMain battle)
    {
        var tower = new SceneObject("opponent's tower") { Position = Place }.Add<MatchTower>();
        tower.Object.Add<OwnWorld>();
        tower._battle = battle;
        Prefab.Load(DefinePaths.INGAME_BASEGROUND_PREFABPATH(battle.modelData.StageData!.base_id)).Make(tower.Object);
        tower._camera = new SceneObject("camera", tower.Object).Add<Camera>();
        tower._camera.IsOverlay = true;
        tower._camera.Background = new Color(0.93f, 0.25f, 0.38f);
        tower._camera.Mask = battle.mainCamera.Mask;
        var sky = new SceneObject("sky", tower._camera.Object).Add<Image>();
        (sky.Sprite, sky.Order, sky.Object.Depth) = (Resources.Sprites.Find("ui2_match_back_opponent"), -100, 10);
        var cameras = battle.ui2DBGCamera.Overlays;
        cameras.Insert(cameras.IndexOf(battle.mainCamera) + 1, tower._camera);
        return tower;
    }

    /// <param name="view">The part of the screen that it fills.</param>
    public void ShowIn(Area view) => _camera.View = view;

    public void Follow(MatchRecord record)
    {
        if (record is FallBeforeData { block: var held })
            Hold(held);
        else if (record is ShareGameData_OrvelObjects tower)
            Follow(tower);
    }

    protected override void OnFrame()
    {
        var top = 0f;
        foreach (var (block, told) in _blocks.Values)
        {
            block.Object.Position = Vector2.Lerp(block.Object.Position, told.Place, Glide);
            block.Object.Angle += Math.Clamp(MathF.IEEERemainder(told.Angle - block.Object.Angle, 360), -180, 180) * Glide;
            top = MathF.Max(top, told.Y);
        }
        _camera.Size += (MathF.Max(LeastSize, top * 0.7f) - _camera.Size) * 0.1f;
        var height = MathF.Max(_camera.Size * GroundInView, top - _camera.Size * TopInView);
        _camera.Object.Position += new Vector2(0, (height - _camera.Object.Position.Y) * 0.1f);
    }

    private void Follow(ShareGameData_OrvelObjects tower)
    {
        Drop(ref _held);
        foreach (var told in tower.blocks)
            if (!_blocks.TryGetValue(told.Id, out var known) || known.Told.SpawnKindNum != told.SpawnKindNum)
            {
                if (MakeBlock(told) is { } made)
                    _blocks[told.Id] = (made, told);
            }
            else
            {
                _blocks[told.Id] = (known.Block, told);
                if (told.IsRock && !known.Told.IsRock)
                    known.Block.SetRock();
            }
        var kept = tower.blocks.Select(static x => x.Id).ToHashSet();
        foreach (var id in tower.isAll ? _blocks.Keys.Where(x => !kept.Contains(x)).ToArray() : tower.removed)
            if (_blocks.Remove(id, out var gone))
                gone.Block.Object.Destroy();
    }

    private void Hold(SharedBlock told)
    {
        if (_held != null && (_held.id != told.Id || _held.spawnKindNum != told.SpawnKindNum))
            Drop(ref _held);
        _held ??= MakeBlock(told);
        _held?.Object.Position = told.Place;
        _held?.Object.Angle = told.Angle;
    }

    private OrvelObject? MakeBlock(SharedBlock told)
    {
        if (_battle.blockController.MakeByLog(told.ToLog(), Object) is not { } block)
            return null;
        (block.Object.Position, block.Object.Angle) = (told.Place, told.Angle);
        block.Body.IsLive = false;
        return block;
    }

    private static void Drop(ref OrvelObject? held)
    {
        held?.Object.Destroy();
        held = null;
    }
}
