using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.InGame.BuffIconViewManager;

namespace Orvel.InGame;

/// <summary>One enemy of the wave.</summary>
public sealed partial class EnemyManager : Component
{
    private readonly Dictionary<int, int> _turnDamageLog = [];
    private readonly List<bool> _buffIconListOnOff = [];
    private EnemysManager _wave = null!;
    private int _hp, _hpmax;

    public OrvelBattleMain battlemainobj => _wave.battlemainobj;

    /// <summary>Its place in the wave's list, which it keeps when others fall.</summary>
    public int manageNum { get; private set; }

    /// <summary>Its own copy, as strong as the battle makes it.</summary>
    public _SD_EnemyMaster GetEnemyData { get; private set; } = null!;
    public List<_SD_EnemyAbilityMaster> abilityDatalist { get; } = [];
    public AbilityEffectManagerForEnemy abilityEffectManagerObj { get; private set; } = null!;

    public bool IsBoss => GetEnemyData.bossflag != 0;

    /// <summary>In a match the one enemy stands for the other player's party, whose own game decides over its hit points.</summary>
    public bool IsStandIn => battlemainobj.isMatchMode;

    /// <summary>Hit points before the present strike.</summary>
    public int HpBeforeAttack { get; private set; }

    public event Action<int>? OnDamageHpEvent;

    /// <summary>A blow that has hurt it is seen now.</summary>
    public event Action? OnBlowSeenEvent;

    internal void Init(EnemysManager wave, int number, _SD_EnemyMaster master, float paramUpRatio)
    {
        (_wave, manageNum) = (wave, number);
        GetEnemyData = master.Clone();
        GetEnemyData.hp = Strengthen(GetEnemyData.hp, paramUpRatio);
        GetEnemyData.attack_power = Strengthen(GetEnemyData.attack_power, paramUpRatio);
        abilityEffectManagerObj = new AbilityEffectManagerForEnemy(this);
        abilityDatalist.AddRange((GetEnemyData.ability_id ?? []).Where(static x => x > 0).Select(MasterDataStore.Instance.GetEnemyAbilityData).OfType<_SD_EnemyAbilityMaster>());
        _hp = _hpmax = GetEnemyData.hp;
        LoadActions();
    }

    public int GetNowHP() => _hp;

    public int GetMaxHP() => _hpmax;

    public bool isHP0() => _hp < 1;

    /// <summary>Hurts the enemy; the bar waits for <see cref="HPViewUpdate"/>.</summary>
    public void DamageHP(int damage)
    {
        if (!IsStandIn)
        {
            var held = (int)(_hpmax * battlemainobj.InGameTutorialManagerObj.GetEnemyHpHeld(this));
            _hp = Math.Max(Math.Min(_hp, held), _hp - damage);
        }
        _turnDamageLog[battlemainobj.TurnCount] = _turnDamageLog.GetValueOrDefault(battlemainobj.TurnCount) + damage;
        OnDamageHpEvent?.Invoke(damage);
    }

    /// <summary>What the other player's game has told; as long as the battle goes on, somebody stands there.</summary>
    internal void Follow(int hp, int max) => (_hp, _hpmax) = (Math.Max(1, hp), Math.Max(1, max));

    /// <summary>Others have hurt it too.</summary>
    public void SetHpForCoop(int hp) => _hp = Math.Clamp(hp, 0, _hpmax);

    public void RecoverHP(int recover) => _hp = (int)Math.Min(_hpmax, (long)_hp + recover);

    /// <summary>A strike begins.</summary>
    public void ResetTotalDamageOneTurn() => HpBeforeAttack = _hp;

    public void SetContinueReset()
    {
        _turnDamageLog.Clear();
        UpdateBuffIconView();
    }

    /// <summary>Whether filters of an effect let the enemy through: 0 is any race, −1 any attribute.</summary>
    public bool Matches(int race, int attribute) => (race == 0 || GetEnemyData.race == race) && (attribute == -1 || GetEnemyData.attribute == attribute);

    public void UpdateBuffIconView()
    {
        BuffIconViewListAllOff(_buffIconListOnOff);
        foreach (var condition in battlemainobj.FieldStatusLogicManager.Conditions)
            if (condition.BuffIconId != BUFFICON_NUM_NONE && battlemainobj.fieldStatusManagerObj.IsUnder(this, condition.Id))
                _buffIconListOnOff[condition.BuffIconId] = true;
        abilityEffectManagerObj.CheckIconView(_buffIconListOnOff);
        _ui?.BuffIconView?.Show(_buffIconListOnOff);
    }

    internal OrvelObjectLogManager.EnemyLogData GetStatusForLog() => new()
    {
        manageNum = manageNum,
        hp = _hp,
        turnNum = GetTurnNum(),
        attackCount = attackCount,
        abilityStackWark = abilityEffectManagerObj.GetWarksForShare(),
    };

    internal void RefreshStatusByLog(OrvelObjectLogManager.EnemyLogData logged)
    {
        _hp = logged.hp;
        ShowHpAtOnce();
        SetTurnNum(logged.turnNum);
        attackCount = logged.attackCount;
        abilityEffectManagerObj.SetWarksbyShare(logged.abilityStackWark);
        UpdateBuffIconView();
    }

    /// <summary>Ratios come as floats but mean the decimal number they are written as.</summary>
    private static int Strengthen(int value, float ratio) => (int)(value * (decimal)ratio);

    /// <summary>Whether the last turns, this one included, have hurt it so much.</summary>
    private bool CheckTurnDamageOver(long damage, int turns) =>
        damage > 0 && turns > 0 && _turnDamageLog.Where(x => x.Key > battlemainobj.TurnCount - turns).Sum(static x => (long)x.Value) >= damage;
}
