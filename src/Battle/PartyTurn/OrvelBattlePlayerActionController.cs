namespace Orvel.InGame;

/// <summary>What the party does to the enemies: strikes after a block has come to rest, and skills.</summary>
public partial class OrvelBattlePlayerActionController
{
    private readonly List<int> _leaders = [];
    private int _nextLeader;
    private bool _isSameTurnAttack;

    protected OrvelBattleMain battleMain { get; private set; } = null!;

    /// <summary>A skill, or the support, runs from its call to the last thing it sets off.</summary>
    public bool isSkillPlaying { get; set; }

    /// <summary>A strike is carried out or still shown.</summary>
    public bool isPlayerAttackAction { get; set; }

    /// <summary>Hit points of the last skill's target, in per cent.</summary>
    public float skillAttackTargetHPRate { get; private set; }

    /// <summary>Told with the damage of the whole strike.</summary>
    public event Action<int>? OnPlayerAttackStartEvent;
    public event Action<int>? OnSkillAttackStartEvent;
    public event Action? OnPlayerAttackEndEvent;
    public event Action? OnSkillAttackEndEvent;

    private PartyMembersManager Party => battleMain.PartyMembersManagerObj;
    private EnemysManager Enemies => battleMain.EnemysManagerObj;
    private GameUIManager Display => battleMain.uimanager;
    private LineManager Lines => battleMain.LineManagerObj;
    private FieldStatusManager Statuses => battleMain.fieldStatusManagerObj;
    private OrvelBattleBlockController Blocks => battleMain.blockController;
    private CameraMoveManager Cameras => battleMain.CameraMoveObj;

    public void SetBattleMain(OrvelBattleMain driver) => battleMain = driver;

    public void UpdateDamegeHistory(int wave, int totalDamage, OrvelBattleMain.HistoryAttackDamageType damageType) =>
        battleMain.UpdateDamageData(battleMain.GetTurnActor(), wave, totalDamage, damageType);

    /// <summary>The next member to lead a strike. The order is drawn once, so that everybody has their turn.</summary>
    public int MakeAndGetFocusAttackChara()
    {
        if (_leaders.Count == 0)
            ShuffleLeaders();
        _nextLeader %= _leaders.Count;
        return _leaders[_nextLeader++];
    }

    private void ShuffleLeaders()
    {
        _leaders.AddRange(Party.partyCharas.Select(static x => x.manageNum));
        for (var i = _leaders.Count - 1; i > 0; i--)
        {
            var other = battleMain.RandamRangeForMultiInt(0, _leaders.Count, i + OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_FOCUSATTACKCHARA);
            (_leaders[i], _leaders[other]) = (_leaders[other], _leaders[i]);
        }
    }

    private void UpdateEnemyHpViews()
    {
        foreach (var enemy in Enemies.EnemyList)
            enemy.HPViewUpdate();
    }
}
