/*
 * Ties a party member's data to what acts for it: the figure, the skill, and the managers of its
 * abilities and ailments. Init has to come first, because the battle is reached through the party
 * it stores, and the skill's display reads the data it fills in. SetContinueReset resets the
 * ailments and fills the charge, while GetStatusForLog and RefreshStatusByLog carry the changing
 * state out to a log record and back. Both ways of restoring end by choosing the icons anew.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>One member of the party, with its place in the footer.</summary>
public sealed partial class PartyMemberCharaManager : Component
{
    private MiniCharaSkelController _miniChara = null!;

    public PartyMembersManager parentManager { get; private set; } = null!;

    /// <summary>Its place in the formation.</summary>
    public int manageNum { get; private set; }

    public CharaDataPool GetCharaData { get; private set; } = null!;

    public _SD_CharaMaster GetCharaSDData => GetCharaData.SDdata;

    /// <summary>
    /// Stays a blank record when the member has no skill or the masters don't know it, so readers
    /// need no null check.
    /// </summary>
    public _SD_CharaSkillMaster GetCharaSkillData { get; private set; } = new();

    /// <summary>Abilities in the order of <see cref="CharaDataPool.abilitylist"/>.</summary>
    public List<_SD_CharaAbilityMaster> abilityDatalist { get; } = [];

    public AbilityEffectManager abilityEffectManagerObj { get; private set; } = null!;
    public BadStatusEffectManager badStatusEffectManagerObj { get; private set; } = null!;

    /// <summary>It has taken part in a blow far beyond an enemy's end.</summary>
    public bool isOverKillAttacker { get; set; }

    public int EvolutionCount => GetCharaData.evolution_count;

    private OrvelBattleMain Battle => parentManager.battlemainobj;

    internal Task Init(PartyMembersManager party, int place, CharaDataPool data)
    {
        (parentManager, manageNum, GetCharaData) = (party, place, data);
        abilityEffectManagerObj = new AbilityEffectManager(this);
        badStatusEffectManagerObj = new BadStatusEffectManager(this);
        // OfType drops nulls, so an unknown ability leaves no gap: of three with the second
        // unknown, the third lands at index 1.
        abilityDatalist.AddRange(GetCharaData.abilitylist.Select(MasterDataStore.Instance.GetCharaAbilityData).OfType<_SD_CharaAbilityMaster>());
        if (GetCharaData.activeSkill_DataID > 0 && MasterDataStore.Instance.GetCharaSkillData(GetCharaData.activeSkill_DataID) is { } skill)
            GetCharaSkillData = skill;
        // Reads the battle, the place and the skill, so it follows their assignment.
        InitSkill();
        // The caller's task ends with the loading of the figure; all else is set by then.
        return _miniChara.Load(this);
    }

    /// <summary>Its share of the party's hit points.</summary>
    public int GetCharaHPMax(bool isInterruptTurn) => (int)(GetCharaData.hp * (1 + abilityEffectManagerObj.CalcMaxHPUpRate(isInterruptTurn)));

    /// <summary>Whether filters of an effect let the member through: 0 is any race and role, −1 any attribute.</summary>
    public bool Matches(int race, int attribute, int role) => (race == 0 || GetCharaSDData.race == race)
        && (attribute == -1 || GetCharaSDData.attribute == attribute)
        && (role == 0 || MasterDataStore.Instance.HasCharaRole(GetCharaSDData, role));

    /// <summary>Something weakens it, whatever it is.</summary>
    public bool CheckDebuffStatus() => Battle.fieldStatusManagerObj is var statuses
        && statuses.FieldStatusList.Exists(x => statuses.CheckEffect_BuffParamDown(x) && statuses.TargetCheckCharaByFieldStatus(this, x));

    public void SetContinueReset()
    {
        badStatusEffectManagerObj.SetContinueReset();
        // Adding the whole maximum fills any charge, as the sum is clamped: 3 of 8 gives 11, cut
        // to 8.
        if (!Battle.isTutorial())
            ChargeSkill(GetSpecialAttackCountMax());
        UpdateBuffIconView();
    }

    internal OrvelObjectLogManager.PartyLogData GetStatusForLog() => new()
    {
        manageNum = manageNum,
        skillUseTurn = skillUseTurn,
        skillUseCount = skillUseCount,
        specialAttackCount = specialAttackCount,
        abilityStackWark = abilityEffectManagerObj.GetWarksForShare(),
        badstatusStackWark = badStatusEffectManagerObj.GetWarksForShare(),
    };

    internal void RefreshStatusByLog(OrvelObjectLogManager.PartyLogData logged)
    {
        (skillUseTurn, skillUseCount, specialAttackCount) = (logged.skillUseTurn, logged.skillUseCount, logged.specialAttackCount);
        // Ailments must be back before UpdateBuffIconView, which asks them for the icons and greys
        // a sealed skill.
        abilityEffectManagerObj.SetWarksbyShare(logged.abilityStackWark);
        badStatusEffectManagerObj.SetWarksbyShare(logged.badstatusStackWark);
        ShowSkillCharge();
        UpdateBuffIconView();
    }
}
