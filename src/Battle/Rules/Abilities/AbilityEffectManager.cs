/*
 * Decides for one party member when abilities may take hold, what they do at once and when their
 * effects end. AbilityTriggerCheck tests the conditions of an ability through Check, and
 * FlashEffectRun lets the logic of its effect type give something to its receivers. The base class
 * keeps the works and calls FlashEffectRun, KeepsTurn and IsOver from EffectTurnUpdate as a turn
 * ends. Battle and party are reached through the managed member, so they must be set there before
 * any of this runs.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.charaabilitymaster_trigger_DEFINE;

namespace Orvel.InGame;

/// <summary>The ability effects of one member of the party.</summary>
public sealed partial class AbilityEffectManager(PartyMemberCharaManager manageChara) : AbilityEffects
{
    public PartyMemberCharaManager ManageChara => manageChara;

    /// <summary>
    /// AddEffect copies this into effect_settedturn. With false, the first turn end only marks a
    /// new effect, and FlashEffectRun follows from the second one on.
    /// </summary>
    protected override bool ActsAtFirstUpdate => false;

    private PartyMembersManager Party => manageChara.parentManager;

    private OrvelBattleMain Battle => Party.battlemainobj;

    /// <summary>
    /// The list is new, but the works in it are the live ones, so changing one changes the running
    /// effect.
    /// </summary>
    public List<AbilityEffectWork> GetActiveAbilityList() => [.. Works];

    public override bool FlashEffectRun(AbilityEffectWork work)
    {
        var logic = Battle.AbilityLogicManager.GetLogic(work.effect_type);
        // The amount is worked out from the owner for each receiver, so the receiver's own numbers
        // do not enter into it.
        foreach (var receiver in logic.ReceiversOf(manageChara))
            logic.Give(receiver, logic.AmountOf(manageChara, work));
        return logic.IsFlashEffect;
    }

    /// <summary>Whether all conditions of the ability hold now.</summary>
    /// <param name="isTrickCheckOk">A trick is being counted, which the combo does not hold yet.</param>
    public bool AbilityTriggerCheck(_SD_CharaAbilityMaster ability, bool isTrickCheckOk)
    {
        // A ONETIME ability is noted by AddEffect, and stays noted after its effect has gone.
        if (HasWorkedOnce(ability.ID))
            return false;
        var terms = AbilityTerms.Of(ability);
        // Triggers and parameters are paired by index. The kind may be missing or its array
        // shorter, and is then 0. An ability without triggers passes.
        for (var i = 0; i < terms.Triggers.Length; i++)
            if (!Check(terms.Triggers[i], terms.TriggerParams[i], ability.trigger_type is { } types && i < types.Length ? types[i] : 0, isTrickCheckOk))
                return false;
        return true;
    }

    /// <summary>What an enemy's phase has set in this turn does not lose a turn yet.</summary>
    protected override bool KeepsTurn(AbilityEffectWork work, OrvelBattleMain battleMain) =>
        work.Terms.Duration == charaabilitymaster_duration_DEFINE.TURN && IsAfterDrop(work.activatePhase) && work.activateTurnCount == battleMain.TurnCount
        && !battleMain.AbilityLogicManager.GetLogic(work.effect_type).IsFlashEffect;

    /// <summary>
    /// Asked at each turn end, after the turns have been counted down and the effect has had its
    /// chance to act.
    /// </summary>
    protected override bool IsOver(AbilityEffectWork work, OrvelBattleMain battleMain)
    {
        // Without triggers, only the turn count or having acted ends the effect.
        if (work.Terms.Triggers.Length == 0)
            return false;
        // An effect tied to a gimmick ends with it, even if it has turns left.
        for (var i = 0; i < work.Terms.Triggers.Length; i++)
            if (work.Terms.Triggers[i] == GIMMICK_PLAYING && !IsGimmickPlaying(work.Terms.TriggerParams[i]))
                return true;
        // An UNTILCLEAR effect keeps effect_turn at 1 and so never ends here. A duration other
        // than ONETIME, TURN or UNTILCLEAR starts at 0 and can end at the first turn end it sees.
        return work.effect_turn <= 0 && (work.Terms.Triggers.Contains(TURN_INTERVAL)
            || IsAfterDrop(work.activatePhase) || work.activatePhase == (int)DefineEtc.PhaseType.PlayerOperatable);
    }

    /// <summary>
    /// Relies on the order of PhaseType: every phase placed between these two counts as well, both
    /// ends included.
    /// </summary>
    private static bool IsAfterDrop(int phase) => phase is >= (int)DefineEtc.PhaseType.NormalAttack and <= (int)DefineEtc.PhaseType.EnemyPhase;

    private bool IsGimmickPlaying(int effectType) =>
        Battle.fieldStatusManagerObj.SearchFieldStatusByEffectID(effectType, FieldStatusManager.FieldStatus.FIELD_EFFECTSOURCETYPE_ENEMYDISTURB) != null;

    /// <summary>
    /// The kind names the attribute, race, weapon or role to count; other triggers ignore it.
    /// </summary>
    private bool Check(int trigger, int param, int kind, bool isTrickCheckOk)
    {
        var situation = new BattleSituation(Battle);
        var tricks = Battle.trickPlayControllerObj;
        // CheckCommon comes first, and only its null, for a trigger it does not judge, leads into
        // the switch. The trick being counted adds 1 to the combo. OVER and UNDER both include the
        // limit, so a count of 3 meets either with a parameter of 3. TURN_INTERVAL with 3 holds
        // when Turn is 2, 5 or 8, and with 0 it never holds, which also avoids dividing by zero. A
        // trigger unknown to both counts as met.
        return situation.CheckCommon(trigger, param, situation.Turn + 1, isTrickCheckOk ? 1 : 0) ?? trigger switch
        {
            OVERKILL => manageChara.isOverKillAttacker,
            PARTY_ATTRIBUTE_COUNTOVER => Battle.CheckPartyAttributeCount(kind) >= param,
            PARTY_ATTRIBUTE_COUNTUNDER => Battle.CheckPartyAttributeCount(kind) <= param,
            PARTY_RACE_COUNTOVER => Battle.CheckPartyRaceCount(kind) >= param,
            PARTY_RACE_COUNTUNDER => Battle.CheckPartyRaceCount(kind) <= param,
            PARTY_WEAPON_COUNTOVER => Battle.CheckPartyWeaponCount(kind) >= param,
            PARTY_WEAPON_COUNTUNDER => Battle.CheckPartyWeaponCount(kind) <= param,
            ENEMY_ATTRIBUTE_COUNTOVER => Battle.CheckEnemyAttributeCount(kind) >= param,
            ENEMY_ATTRIBUTE_COUNTUNDER => Battle.CheckEnemyAttributeCount(kind) <= param,
            ENEMY_RACE_COUNTOVER => Battle.CheckEnemyRaceCount(kind) >= param,
            ENEMY_RACE_COUNTUNDER => Battle.CheckEnemyRaceCount(kind) <= param,
            ATTRIBUTE_EVEN => manageChara.GetCharaSDData.attribute == param,
            PARTY_HP_OVER => situation.PartyHpPercent >= param,
            PARTY_HP_UNDER => situation.PartyHpPercent <= param,
            TURN_TRICK_BALANCE => tricks.CheckBlockBalanceTrickPlay_ForAbility(),
            TURN_TRICK_FIT => tricks.CheckBlockFitTrickPlay_ForAbility(),
            TURN_TRICK_JUSTFIT => tricks.CheckBlockJustFitTrickPlay_ForAbility(),
            TURN_TRICK_LOW => tricks.CheckLowTrickPlay_ForAbility(),
            TURN_TRICK_ROLL90 => tricks.CheckRollTrickPlay_ForAbility(90),
            TURN_TRICK_ROLL180 => tricks.CheckRollTrickPlay_ForAbility(180),
            TURN_TRICK_ROLL270 => tricks.CheckRollTrickPlay_ForAbility(270),
            TURN_TRICK_ROLL360 => tricks.CheckRollTrickPlay_ForAbility(360),
            BLOCKS_ATTRIBUTE_OVER => Battle.blockController.GetBlockNum_Attribute(kind) >= param,
            BLOCKS_ATTRIBUTE_UNDER => Battle.blockController.GetBlockNum_Attribute(kind) <= param,
            GIMMICK_PLAYING => IsGimmickPlaying(param),
            TOTAL_TRICK_BALANCE_OVER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_BALANCE) >= param,
            TOTAL_TRICK_BALANCE_UNDER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_BALANCE) <= param,
            TOTAL_TRICK_FIT_OVER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_FIT) >= param,
            TOTAL_TRICK_FIT_UNDER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_FIT) <= param,
            TOTAL_TRICK_LOW_OVER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_HEIGHTBYTOP) >= param,
            TOTAL_TRICK_LOW_UNDER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_HEIGHTBYTOP) <= param,
            TOTAL_TRICK_ROLL_OVER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_ROLL) >= param,
            TOTAL_TRICK_ROLL_UNDER => tricks.GetTrickTotalCount(TrickPlayController.TRICKTYPE_ROLL) <= param,
            ENEMY_WEAPON_COUNTOVER => Battle.CheckEnemyWeaponCount(kind) >= param,
            ENEMY_WEAPON_COUNTUNDER => Battle.CheckEnemyWeaponCount(kind) <= param,
            PARTY_ROLE_COUNTOVER => Battle.CheckPartyRoleCount(kind) >= param,
            PARTY_ROLE_COUNTUNDER => Battle.CheckPartyRoleCount(kind) <= param,
            TURN_INTERVAL => param != 0 && (situation.Turn + 1) % param == 0,
            _ => true,
        };
    }
}
