/*
 * Simulates drops of the held block on a copy of the tower, so that places can be compared without
 * touching the real battle. Make builds the field; Try then copies the tower and the held block
 * and runs LetFall for one place after another at a given angle. LetFall first has Rebuild put the
 * tower back as recorded in _tower, then steps the physics by hand. It adds a Trial to the
 * caller's list only if the block met something and stayed on the field.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>A field of its own, which nobody sees: copies of a tower's blocks and rocks, on which copies of the held block fall.</summary>
public sealed class TrialField : Component
{
    private const float Step = 0.02f, Still = 0.02f, Above = 1, Beside = 4, Below = -1;
    /// <summary>
    /// 400 steps of 0.02 make at most 8 simulated seconds for a fall; three quiet steps in a row
    /// end it sooner.
    /// </summary>
    private const int MostSteps = 400, StillSteps = 3;

    private static readonly Vector2 Place = new(-400, 0);

    private readonly BlockPool _pool = new();
    private readonly List<(OrvelObjectBase Part, Vector2 Place, float Angle)> _tower = [];
    private OrvelBattleMain _battle = null!;
    private BaseGroundObject _ground = null!;

    /// <summary>Places tried for the last block, also those where it did not stay.</summary>
    public int Count { get; private set; }

    private PhysicsWorld World => PhysicsWorld.Of(Object);

    public static TrialField Make(OrvelBattleMain battle)
    {
        var field = new SceneObject("trials") { Position = Place }.Add<TrialField>();
        field.Object.Add<OwnWorld>();
        field._battle = battle;
        field._pool.SetMode(BlockPool.Mode.Pool);
        field._ground = Prefab.Load(DefinePaths.INGAME_BASEGROUND_PREFABPATH(battle.modelData.StageData!.base_id)).Make<BaseGroundObject>(field.Object);
        field._ground.Object.Position = new Vector2(0, battle.baseGroundManager.Object.WorldPosition.Y);
        if (battle.Settings.physicsSim_displayOrvel)
            field.ShowInCorner();
        return field;
    }

    /// <summary>Tries one place after the other, some steps in each frame, until the time is over. The first one is always tried.</summary>
    public IEnumerator Try(OrvelObject held, IEnumerable<float> places, float angle, double end, List<Trial> results)
    {
        Count = 0;
        CopyTower();
        if (Copy(held) is not OrvelObject falling)
            yield break;
        foreach (var x in places)
        {
            // The time limit counts only once there is a result: while the block keeps falling
            // off, further places are tried even after the end.
            if (results.Count > 0 && Clock.RealTime >= end)
                break;
            Count++;
            yield return Start(LetFall(falling, x, angle, results));
        }
        _pool.Return(falling);
    }

    private IEnumerator LetFall(OrvelObject falling, float x, float angle, List<Trial> results)
    {
        Rebuild();
        var top = HighestBlock();
        // The block starts 2 above the highest part, rocks included: a top at 3.5 gives 5.5, an
        // empty field 2.
        falling.Initialize();
        (falling.Object.Position, falling.Object.Angle) = (new Vector2(x, _tower.Select(static t => t.Place.Y).DefaultIfEmpty(0).Max() + Above + 1), angle);
        falling.Body.IsLive = true;
        Vector2? touched = null;
        var still = 0;
        World.Gravity = OrvelBattlePhysicsSimulateController.GetBaseGravity();
        for (var step = 1; step <= MostSteps && still < StillSteps; step++)
        {
            World.Step(Step);
            // The tower stays frozen, as Rebuild left it, until the first contact. Only then do
            // its parts go live, and quiet steps are counted from the next step on.
            if (touched == null && falling.isHitGround)
            {
                touched = falling.Object.Position;
                falling.Stop();
                foreach (var (part, _, _) in _tower)
                    part.SetLive(falling);
            }
            else if (touched != null)
                still = Moving(falling).Any() ? 0 : still + 1;
            // A block that leaves the field gets no Trial, so this place is not among those the
            // caller weighs.
            if (IsGone(falling))
                yield break;
            // The setting is the number of steps per frame: at 10, a full 400 steps spread over 40
            // frames.
            if (step % _battle.Settings.physicsSim_speed == 0)
                yield return null;
        }
        // Without contact there is no result either. A block that has touched but still moves when
        // the steps run out is judged where it is then.
        if (touched is not { } first)
            yield break;
        var count = TrickPlayController.CountNeighbours(falling, Blocks, _ground);
        results.Add(new Trial(Count, x, angle, first, falling.Object.Position, top, MathF.Max(HighestBlock(), falling.Object.Position.Y),
            count.IsBalance, count.IsFit && falling.isFitOKLineCount(), _tower.Count(static t => IsGone(t.Part))));
    }

    private IEnumerable<OrvelObject> Blocks => _tower.Select(static x => x.Part).OfType<OrvelObject>();

    /// <summary>Rocks add nothing to a tower's height.</summary>
    private float HighestBlock() => Blocks.Select(static x => x.Object.Position.Y).DefaultIfEmpty(0).Max();

    private IEnumerable<OrvelObjectBase> Moving(OrvelObject falling) =>
        _tower.Select(static x => x.Part).Append(falling).Where(static x => x.Body.IsLive && x.Body.Velocity.Length() > Still);

    /// <summary>
    /// Positions are relative to the field, and the edge itself still belongs to it: X 4 or Y -1 is
    /// there, X 4.1 or Y -1.1 is gone.
    /// </summary>
    private static bool IsGone(OrvelObjectBase part) => part.Object.Position is var place && (MathF.Abs(place.X) > Beside || place.Y < Below);

    /// <summary>For those who work on the computer.</summary>
    private void ShowInCorner()
    {
        var camera = new SceneObject("camera", Object) { Position = new Vector2(0, 3) }.Add<Camera>();
        (camera.IsOverlay, camera.Size, camera.Mask, camera.View) = (true, 4, _battle.mainCamera.Mask, new Area(Vector2.Zero, new Vector2(0.3f)));
        ((OrvelBattleMain)DefineNetwork.IngameMainSceneObj!).ui2DBGCamera.Overlays.Add(camera);
    }

    private void CopyTower()
    {
        foreach (var (part, _, _) in _tower)
            _pool.Return(part);
        _tower.Clear();
        // Only X is shifted: with the ground at X 0.5, a block at X 1.2 is recorded at 0.7, which
        // matches the copied ground at X 0. Heights stay as they are in the battle.
        var middle = new Vector2(_battle.baseGroundManager.Object.WorldPosition.X, 0);
        foreach (var placed in _battle.blockController.SpawnorvelObjects.Where(static x => x is not OrvelObject { isSetted: false }))
            if (Copy(placed) is { } copy)
                _tower.Add((copy, placed.Object.WorldPosition - middle, placed.Object.WorldAngle));
    }

    private void Rebuild()
    {
        foreach (var (part, place, angle) in _tower)
        {
            part.Stop();
            part.Body.IsLive = false;
            (part.Object.Position, part.Object.Angle) = (place, angle);
        }
    }

    private OrvelObjectBase? Copy(OrvelObjectBase placed) => _battle.blockController.MakeByLog(new OrvelObjectLogManager.OrvelObjectLogData(placed), Object, _pool);
}
