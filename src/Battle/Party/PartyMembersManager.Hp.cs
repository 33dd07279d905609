using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The shared hit points.</summary>
public sealed partial class PartyMembersManager
{
    public const int DAMAGEEFFECTTYPE_NORMALDAMAGE = 0;
    public const int DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE = 1;
    public const int DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE = 2;
    public const int DAMAGEEFFECTTYPE_SLIPDAMAGE = 3;
    public const int DAMAGEEFFECTTYPE_DISTURBEFFECTDAMAGE = 4;
    public const int DAMAGEEFFECTTYPE_REFRECTSKILLDAMAGE = 5;
    public const int DAMAGEEFFECTTYPE_REFRECTNORMALATTACKDAMAGE = 6;

    private readonly PartyHPGauge _hpGauge = null!;
    private readonly ClipPlayer _hpClips = null!;
    private readonly QuakeObject HPViewQuake = null!;
    private int _hp, _hpmax;

    /// <summary>The display of the hit points; the opening moves it in.</summary>
    public SceneObject hpPosition { get; set; } = null!;

    /// <summary>An ability or an ailment has changed how many hit points the party can have.</summary>
    public bool isNeedReloadMaxHP { get; set; }

    public int totalRecoveryHp { get; private set; }
    public int totalDamageReceived { get; private set; }

    public event Action<int>? OnInitMaxHpEvent;
    public event Action<int>? OnCurrentHpChangeEvent;

    /// <summary>The gauge blinks.</summary>
    internal bool IsInDanger => _hpGauge.IsBlinking;

    public int GetNowHP() => _hp;

    public int GetMaxHP() => _hpmax;

    /// <summary>The battle begins with all hit points; one sees when abilities have raised them.</summary>
    public void InitMaxHP()
    {
        var before = _hpmax;
        SetUpBadStatusResistCount();
        FillHP();
        if (_hpmax > before)
        {
            _hpClips.Play("GameStart_HPGaugeMove");
            ShowEffectAll(CharacterEffect.Buff);
        }
        OnInitMaxHpEvent?.Invoke(_hpmax);
    }

    public void ReloadMaxHPWhenNeeded()
    {
        if (isNeedReloadMaxHP)
            ReloadMaxHP(false);
    }

    public void ReloadMaxHP(bool isInterruptTurn)
    {
        isNeedReloadMaxHP = false;
        var max = SumMaxHP(isInterruptTurn);
        if (max == _hpmax)
            return;
        _hpmax = max;
        _hp = Math.Min(_hp, max);
        ShowHpAtOnce();
        OnCurrentHpChangeEvent?.Invoke(_hp);
    }

    public void SetHPDirect(int hp)
    {
        _hp = hp;
        ShowHpAtOnce();
    }

    /// <summary>A party that has fallen does not recover.</summary>
    public void RecoverHP(int recover)
    {
        if (_hp < 1 || recover <= 0)
            return;
        _hp = (int)Math.Min(_hpmax, (long)_hp + recover);
        totalRecoveryHp += recover;
        OnCurrentHpChangeEvent?.Invoke(_hp);
        battlemainobj.BeginnerSupportManagerObj.ResetCheckHP();
    }

    /// <summary>Lets the gauge move to what the party has now.</summary>
    public void HPViewUpdate() => _hpGauge.SetHPGaugeByDamageOrRecovery(_hp);

    public bool isHPBarMove() => _hpGauge is { IsActive: true, isGaugeMove: true };

    /// <summary>Hurts the party and shows it.</summary>
    /// <param name="damageEffectType">Where it comes from: one of the DAMAGEEFFECTTYPE codes.</param>
    /// <param name="badStatusType">The ailment that hurts, if it is one.</param>
    /// <param name="damageList">What each member has suffered; for damage that comes back, who has caused it.</param>
    /// <param name="attackDamageTextType">A finishing blow takes everything.</param>
    public void DamageHP(float damage, int damageEffectType, int badStatusType = 0, IReadOnlyDictionary<int, int>? damageList = null, int attackDamageTextType = AttackDamageText.DAMAGETYPE_NORMAL, bool isattackDamageFear = false)
    {
        var lost = (int)Math.Min(damage, int.MaxValue / 2);
        totalDamageReceived += lost;
        _hp = attackDamageTextType == AttackDamageText.DAMAGETYPE_FINISHATTACK ? 0 : Math.Max(0, _hp - lost);
        Record(lost, damageEffectType);
        foreach (var member in partyCharas)
            member.badStatusEffectManagerObj.EffectUpdateByDamage(damageEffectType);
        if (isNeedReloadMaxHP)
            ReloadMaxHP(damageEffectType == DAMAGEEFFECTTYPE_REFRECTSKILLDAMAGE);
        Start(ShowDamage(new PartyDamage(lost, damageEffectType, badStatusType, damageList ?? new Dictionary<int, int>(), attackDamageTextType, isattackDamageFear)));
        OnCurrentHpChangeEvent?.Invoke(_hp);
        if (lost < 1)
            return;
        battlemainobj.AbilityActivateCheck_TakeDamage();
        if (damageEffectType is DAMAGEEFFECTTYPE_NORMALDAMAGE or DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE)
            battlemainobj.AbilityActivateCheck_TakeDamageFromEnemyAttack();
    }

    /// <summary>The share of enemies' damage that the party takes: the members' mean.</summary>
    public float CalcDamageUpDownRate(bool isInterruptTurn)
    {
        if (partyCharas.Count == 0)
            return 1;
        var (ups, downs) = (0f, 0f);
        foreach (var member in partyCharas)
        {
            var (up, down) = (1f, 1f);
            battlemainobj.CalcTakenDamageChangeRateByEnemyAttack(member, ref up, ref down, isInterruptTurn);
            ups += up;
            downs += down;
        }
        return ups / partyCharas.Count * (downs / partyCharas.Count);
    }

    /// <summary>What resistances leave of a blow against all; whom its attribute hurts most has the greatest say.</summary>
    public float CalcAttributeResistance(int attribute)
    {
        var (full, taken) = (0f, 0f);
        foreach (var member in partyCharas)
        {
            var factor = OrvelBattlePlayerActionController.PlayerAttackAtributeCompati(attribute, member.GetCharaSDData.attribute);
            full += factor;
            taken += factor * member.abilityEffectManagerObj.CalcTakenDamageDownRatioFromAttributeResistance(attribute, true);
        }
        return full == 0 ? 1 : taken / full;
    }

    private void FillHP()
    {
        _hp = _hpmax = SumMaxHP(false);
        ShowHpAtOnce();
    }

    private int SumMaxHP(bool isInterruptTurn) => partyCharas.Sum(x => x.GetCharaHPMax(isInterruptTurn));

    private void ShowHpAtOnce()
    {
        _hpGauge.SetHPGaugeAll(_hp, _hpmax);
        battlemainobj.BeginnerSupportManagerObj.ResetCheckHP();
    }

    private void Record(int lost, int damageEffectType)
    {
        var (actor, wave) = (battlemainobj.GetTurnActor(), battlemainobj.GetNowWaveCountForWaveHistory());
        if (damageEffectType is DAMAGEEFFECTTYPE_NORMALDAMAGE or DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE)
            battlemainobj.SetWaveHistory_UpdateTakeDamage(actor, wave, lost);
        else if (damageEffectType == DAMAGEEFFECTTYPE_BLOCKFALLDAMAGE)
            battlemainobj.SetWaveHistory_AddBlockDamage(actor, wave, lost);
    }
}
