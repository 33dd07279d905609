/*
 * Draws the opponent's tower from the records that arrive, in a place of its own with its own
 * camera. Make builds the scene, Follow sorts the records, and OnFrame lets blocks and camera
 * glide towards what was last told. A block is first held, then handed over to _blocks under its
 * id once a tower record names it, and leaves through End when it is gone.
 */
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// The other side's tower. It is a picture: its blocks are moved to where they were told to be, and nothing waits for them.
/// </summary>
public sealed class MatchTower : Component
{
    private const float LeastSize = 3.7f, GroundInView = 0.5f, TopInView = 0.4f;

    /// <summary>Where no camera of the battle looks.</summary>
    private static readonly Vector2 Place = new(-200, 0);

    private readonly Dictionary<int, MatchTowerBlock> _blocks = [];
    private readonly BlockPool _pool = new();
    private OrvelBattleMain _battle = null!;
    private Camera _camera = null!;
    private Image _sky = null!;

    /// <summary>The block in hand, and where it would land while a skill shows that.</summary>
    private MatchTowerBlock? _held, _landing;

    /// <summary>Of the tower at rest: what still falls does not move the camera.</summary>
    private float _top;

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
        tower._sky = new SceneObject("sky", tower._camera.Object).Add<Image>();
        (tower._sky.Sprite, tower._sky.Order, tower._sky.Object.Depth) = (Resources.Sprites.Find("ui2_match_back_opponent"), -100, 10);
        var cameras = battle.ui2DBGCamera.Overlays;
        // Right behind the main camera in the list of overlays; if that one is not in it, IndexOf
        // gives -1 and this camera goes first.
        cameras.Insert(cameras.IndexOf(battle.mainCamera) + 1, tower._camera);
        return tower;
    }

    /// <param name="view">The part of the screen that it fills.</param>
    public void ShowIn(Area view) => _camera.View = view;

    /// <summary>
    /// Records of other types are passed over.
    /// </summary>
    public void Follow(MatchRecord record)
    {
        if (record is FallBeforeData held)
            Hold(held);
        else if (record is ShareGameData_OrvelObjects tower)
            Follow(tower);
    }

    protected override void OnFrame()
    {
        // These two are not in _blocks, so they have to be moved separately.
        _held?.Glide();
        _landing?.Glide();
        foreach (var block in _blocks.Values)
            block.Glide();
        // Each frame covers a tenth of the way to the wanted size. A top of 10 asks for 7, while a
        // top below about 5.3 keeps the least size.
        _camera.Size += (MathF.Max(LeastSize, _top * 0.7f) - _camera.Size) * 0.1f;
        _sky.Object.Scale = new Vector2(_camera.Size / LeastSize);
        // With size 7 and a top of 10 the camera aims at 7.2, which is 10 - 2.8. A bare ground at
        // size 3.7 gives 1.85, so the view never aims lower than half its size.
        var height = MathF.Max(_camera.Size * GroundInView, _top - _camera.Size * TopInView);
        _camera.Object.Position += new Vector2(0, (height - _camera.Object.Position.Y) * 0.1f);
    }

    private void Follow(ShareGameData_OrvelObjects tower)
    {
        // Only a full record knows the whole tower; an empty one brings the top back to 0.
        if (tower.isAll)
            _top = tower.blocks.Select(static x => x.Y).DefaultIfEmpty(0).Max();
        foreach (var told in tower.blocks)
            if (_blocks.GetValueOrDefault(told.Id) is { } known && known.Is(told))
                known.Follow(told);
            else if (Take(told) is { } made)
                _blocks[told.Id] = made;
        var kept = tower.blocks.Select(static x => x.Id).ToHashSet();
        // In a full record whatever is not listed is gone, while a partial one names what was
        // removed. The keys are copied, as the loop takes entries out of the dictionary they come
        // from.
        foreach (var id in tower.isAll ? _blocks.Keys.Where(x => !kept.Contains(x)).ToArray() : tower.removed)
            if (_blocks.Remove(id, out var gone))
                End(gone);
    }

    private void Hold(FallBeforeData told)
    {
        _held = Move(_held, told.block);
        // The preview is the same block at the landing height with plain looks. A record without a
        // height takes it away.
        if (told.landing is { } height)
            _landing = Move(_landing, told.block with { Y = height, Looks = BlockLook.Plain }, isPreview: true);
        else
            EndPreview();
    }

    /// <summary>A block of another kind takes its place.</summary>
    private MatchTowerBlock? Move(MatchTowerBlock? block, SharedBlock told, bool isPreview = false)
    {
        if (block?.Is(told) == true)
        {
            block.Follow(told);
            return block;
        }
        block?.End();
        return MakeBlock(told, isPreview);
    }

    /// <summary>The held block falls on from where it hangs.</summary>
    private MatchTowerBlock? Take(SharedBlock told)
    {
        // Also true when nothing is held; then the block is made anew.
        if (_held?.Is(told) != true)
            return MakeBlock(told);
        var fallen = _held;
        // Must be emptied, or the next held block would move or end this one, which now belongs to
        // the tower.
        _held = null;
        EndPreview();
        fallen.Follow(told);
        return fallen;
    }

    private MatchTowerBlock? MakeBlock(SharedBlock told, bool isPreview = false)
    {
        // Null when no block can be made; callers then keep nothing for it.
        if (_battle.blockController.MakeByLog(told.ToLog(), Object, _pool) is not { } made)
            return null;
        if (isPreview && made is OrvelObject preview)
        {
            preview.SetShadowView();
            preview.Picture.Color = OrvelBattlePhysicsSimulateController.PreviewColor;
        }
        return new MatchTowerBlock(made, told);
    }

    private void End(MatchTowerBlock gone)
    {
        // The effect needs the position, so it comes before the block is ended. Blocks that have
        // not fallen go without it.
        if (gone.HasFallen)
            _battle.fieldStatusManagerObj.FieldStatusViewManagerObj.SetBlockFallPillarEffect(gone.WorldPosition, _camera);
        gone.End();
    }

    private void EndPreview()
    {
        _landing?.End();
        _landing = null;
    }
}
