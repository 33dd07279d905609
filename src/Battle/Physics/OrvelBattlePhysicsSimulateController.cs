using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// Steps the physics of the battle by hand, half as fast again as time, and lets the structure come alive when a block
/// meets it and freeze when it rests.
/// </summary>
public partial class OrvelBattlePhysicsSimulateController
{
    private const float RIGIDSIMULATEACCURACYTIME = 0.02f, DEFAULT_rigidSimulateMulti = 1.5f;
    private const float GravityOfEarth = 9.81f;

    private float _timeLeft;

    /// <summary>Physics time against frame time.</summary>
    public float rigidSimulateMulti { get; set; } = DEFAULT_rigidSimulateMulti;

    /// <summary>What may meet the ground lies below it: battles side by side each have a world of their own.</summary>
    public SceneObject physicsParentTrans => battleMain.baseGroundManager.Object;

    /// <summary>The dropped block has touched something.</summary>
    public event Action<OrvelObject>? OnFirstHit;
    public event Action? OnPhysicsSimStep;

    protected OrvelBattleMain battleMain { get; private set; } = null!;

    private OrvelBattleBlockController Blocks => battleMain.blockController;

    private PhysicsWorld World => PhysicsWorld.Of(physicsParentTrans);

    public void SetBattleMain(OrvelBattleMain driver) => battleMain = driver;

    public static Vector2 GetBaseGravity() => new(0, -GravityOfEarth * DEFAULT_rigidSimulateMulti);

    public void ResetGravity() => World.Gravity = GetBaseGravity();

    /// <summary>A fall begins with whole steps, also of the wind: the same drop ends the same way, whenever it comes.</summary>
    public void BeginFall()
    {
        _timeLeft = 0;
        Clock.RestartFixedStep();
    }

    /// <summary>Takes the steps of this frame; what is left of a step waits for the next one.</summary>
    public void GamePhisicsSimulate()
    {
        if (Clock.FrameTime <= 0)
            return;
        _timeLeft += Clock.FrameTime * rigidSimulateMulti;
        while (_timeLeft > RIGIDSIMULATEACCURACYTIME)
        {
            World.Step(RIGIDSIMULATEACCURACYTIME);
            FirstHitCheckUpdate();
            OnPhysicsSimStep?.Invoke();
            _timeLeft -= RIGIDSIMULATEACCURACYTIME;
        }
        World.Show(_timeLeft / RIGIDSIMULATEACCURACYTIME);
    }

    /// <summary>Ends the fall once the structure rests, which makes way for the next turn.</summary>
    public void GameMainProcess_PhysicsCheckOnly()
    {
        if (!Blocks.isFall || Blocks.CheckMove())
            return;
        Blocks.isFall = false;
        Blocks.MakeWay();
    }

    /// <summary>At its first contact the block loses its speed, and the structure comes alive.</summary>
    public void FirstHitCheckUpdate()
    {
        if (Blocks.GeneOrvelObject is not { isHitGround: true } block)
            return;
        OnFirstHit?.Invoke(block);
        battleMain.fieldStatusManagerObj.DisturbHorizonLaser_ViewPause(true);
        foreach (var placed in Blocks.SpawnorvelObjects)
        {
            placed.SetLive(exceptSetted: block);
            if (placed != block)
                (placed as OrvelObject)?.GiveWay(block.Object.WorldPosition);
        }
        if (block.IsAlive())
            block.Stop();
        Blocks.GeneOrvelObject = null;
        battleMain.CameraShakeOnBlock();
    }
}
