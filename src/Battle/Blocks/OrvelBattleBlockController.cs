using System.Numerics;

namespace Orvel.InGame;

/// <summary>The blocks of a battle: the one in hand, the one that falls, and the structure they make.</summary>
public partial class OrvelBattleBlockController
{
    public const int BLOCK_SPAWNTYPE_NORMAL = 0;
    public const int BLOCK_SPAWNTYPE_ENEMYATTACK_CHANGE = 1;
    public const int BLOCK_SPAWNTYPE_ENEMYATTACK_BIG = 2;
    public const int BLOCK_SPAWNTYPE_ActiveSkillChange = 4;
    public const int BLOCK_SPAWNTYPE_ActiveSkillMakeGround = 5;

    /// <summary>Each further block lies so much nearer than the one before.</summary>
    private const float DepthStep = 0.01f;

    private Action? _lockAllEffect;
    private int _nextId;

    public FallPosController FallPosControllerObj { get; private set; } = null!;
    public BlockPool BlockPool { get; } = new();

    /// <summary>Everything that makes up the structure, in the order in which it came.</summary>
    public List<OrvelObjectBase> SpawnorvelObjects { get; } = [];
    public List<int> RemovedBlockIdList { get; } = [];

    /// <summary>The turn's block, until it has touched something.</summary>
    public OrvelObject? GeneOrvelObject { get; set; }

    /// <summary>The same block as long as the player may move it.</summary>
    public OrvelObject? MovableOrvelObject { get; set; }
    public OrvelObject? LastSpawnOrvelObject { get; set; }
    public OrvelObject? ForGuideOrvelObject { get; set; }

    /// <summary>Where the held block would land: the body that tries it out, and the picture that shows it.</summary>
    public OrvelObject? ForShadowOrvelObject { get; private set; }
    public OrvelObject? ForShadowOrvelObjectView { get; private set; }
    public OrvelObject? NextBlockObj { get; private set; }

    /// <summary>The height at which the block hangs.</summary>
    public float PivotHeight { get; set; } = 3;

    /// <summary>Top of the structure after the last settle.</summary>
    public float FixedOrvelMaxY { get; set; }

    /// <summary>Blocks dropped so far.</summary>
    public int OrvelObjectNum { get; private set; }
    public int TotalHeightMax { get; set; }
    public int BlockNumMax { get; set; }

    /// <summary>The turn has its block.</summary>
    public bool IsGene { get; set; }

    /// <summary>The block has been dropped; when it rests, the next turn begins.</summary>
    public bool IsGeneReady { get; set; }

    /// <summary>The turn is worked out.</summary>
    public bool IsBlockStableProcessing { get; set; }
    public bool isGenerateBlockSetting { get; set; }

    /// <summary>The structure settles once more after something has moved it.</summary>
    public bool IsReCheckMove { get; set; }

    /// <summary>Blocks that appear or change; the turn waits for them.</summary>
    public Holds SpawnHolds { get; } = new();
    public bool isSpawnedBlockAction => SpawnHolds.IsHeld;

    public bool IsClearEffectViewMode { get; private set; }

    protected OrvelBattleMain battleMain { get; private set; } = null!;

    private FieldStatusManager Statuses => battleMain.fieldStatusManagerObj;

    public void SetBattleMain(OrvelBattleMain driver)
    {
        battleMain = driver;
        BlockPool.Ground = driver.baseGroundManager.Object;
    }

    public void SetFallPosController() => FallPosControllerObj = battleMain.fallPosControllerObj;

    public void Init(OrvelBattleModel model, float stageDataFactor, float needMoveY, Action rockAllEffect)
    {
        OrvelObjectNum = 0;
        SpawnorvelObjects.Clear();
        IsGeneReady = true;
        _lockAllEffect = rockAllEffect;
        if (needMoveY > 0)
            FallPosControllerObj.Object.Position += new Vector2(0, needMoveY);
        FallPosControllerObj.FallPosPoint.Position += new Vector2(0, model.StageData!.fall_start_pos * stageDataFactor);
        PivotHeight = GetFallPosY();
    }

    public float GetFallPosY() => FallPosControllerObj.FallPosPoint.WorldPosition.Y;

    /// <summary>How far the drop point must move to hang over a height.</summary>
    public float GetFallNeedMoveY(float maxY, float scale)
    {
        const float Distance = 1.8f;
        var now = FallPosControllerObj.Object.WorldPosition.Y;
        var needed = scale * Distance + maxY - now;
        return needed > 0 || now > 0 ? needed : 0;
    }

    public void MoveFallPos(float up)
    {
        FallPosControllerObj.Object.Position += new Vector2(0, up);
        PivotHeight = GetFallPosY();
    }

    public int GetUsedBlockNum() => OrvelObjectNum;

    public void OrvelBlocksTurnUpdate()
    {
        foreach (var block in Blocks)
            block.TurnUpdate();
    }

    /// <summary>After a continue the block in play, if there is one, makes way for a new one.</summary>
    public void RefreshRestart()
    {
        PivotHeight = GetFallPosY();
        IsFallStart = isFall = IsGene = false;
        IsGeneReady = true;
    }

    /// <summary>A snapshot of the blocks, so that they may be removed on the way.</summary>
    private OrvelObject[] Blocks => [.. SpawnorvelObjects.OfType<OrvelObject>()];

    private float NextDepth => -DepthStep * (OrvelObjectNum + 1);
}
