using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The objects of the battle's scene that the driver and its controllers work with; the scene's prefab names them.</summary>
public abstract partial class OrvelBattleMain
{
    public OrvelBattleTouchManager OrvelBattleTouchManagerObj { get; set; } = null!;
    public FallPosController fallPosControllerObj { get; set; } = null!;
    public CheckGameOver CheckGameOverObj { get; set; } = null!;
    public OrvelObjectLogManager orvelObjectLogManager { get; set; } = null!;
    public GuideManager guideManager { get; set; } = null!;
    public BaseGroundManager baseGroundManager { get; set; } = null!;
    public LineManager LineManagerObj { get; set; } = null!;
    public NextBlockManager NextBlockSpawnPointObj { get; set; } = null!;

    /// <summary>Marks at the held block: where to drop it, and that it can be moved.</summary>
    public SceneObject? OpeGuideDrop { get; set; }
    public SceneObject? OpeGuideXMove { get; set; }
    public SceneObject? warningEffect { get; set; }

    public Camera mainCamera { get; set; } = null!;
    public Camera uiCamera { get; set; } = null!;
    public Camera ui2DBGCamera { get; set; } = null!;

    /// <summary>Comes with the effect camera's prefab.</summary>
    public Camera effect3DCamera { get; set; } = null!;
    public CameraMoveManager CameraMoveObj { get; set; } = null!;
    public BG2DsManager BG2DsManagerObj { get; set; } = null!;

    public Canvas UICanvas { get; set; } = null!;
    public Canvas UIBackCanvas { get; set; } = null!;

    /// <summary>Take no touches while a story covers them.</summary>
    public List<Canvas> ADVOffCanvasList { get; } = [];

    public PartyMembersManager PartyMembersManagerObj { get; set; } = null!;
    public EnemysManager EnemysManagerObj { get; set; } = null!;
    public FieldStatusManager fieldStatusManagerObj { get; set; } = null!;
    public EnemyDisturbNameViewsManager EnemyDisturbNameViewsManagerObj { get; set; } = null!;
    public Skill_CutIn_CharacterManager? Skill_CutIn_CharacterManagerObj { get; set; }
    public ActiveSkillCutin? ActiveSkillCutinObj { get; set; }
    public AllAttack_CutIn_CharacterManager? AllAttack_CutIn_CharacterManagerObj { get; set; }

    public GameUIManager uimanager { get; set; } = null!;
    public InGameStartManager GameStartObj { get; set; } = null!;
    public BlackBG_CanvasUIBackManager? BlackBG_CanvasUIBackManagerObj { get; set; }
}
