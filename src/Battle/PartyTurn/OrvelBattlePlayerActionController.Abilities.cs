/*
 * Runs the party's abilities at given moments of the battle. The public checks choose a timing and
 * pass it as a test to ActivateAbilities, which walks the members and their abilities, asks for
 * the trigger conditions and hands each hit to AbilitySetEffect. That method turns the filled
 * columns of the effect data into works on the member. Icons and, where needed, hit points are
 * refreshed afterwards, once the effects are in.
 */
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.charaabilitymaster_timing_DEFINE;

namespace Orvel.InGame;

/// <summary>Lets abilities take hold at their moments.</summary>
public partial class OrvelBattlePlayerActionController
{
    /// <summary>The party strikes; the abilities for it take hold once for every line that was passed.</summary>
    public void AbilityActivateCheck_CharaAttack(int lineovercount)
    {
        // The effects of all passes gather in the stack and are given together after the loop:
        // with a count of 3 an ability is tested three times and may add its effect three times,
        // with 0 nothing is added.
        var stack = new AbilityFlashStack();
        for (var i = 0; i < lineovercount; i++)
            ActivateAbilities((_, x) => x.ability_timing == ATTACK, stack: stack);
        stack.GiveAll();
        Party.ReloadMaxHPWhenNeeded();
        Party.UpdateBuffIconViewAll();
    }

    public void AbilityActivateCheck_OverKill()
    {
        ActivateAbilities(static (_, x) => x.ability_timing == OVERKILL);
        Party.UpdateBuffIconViewAll();
        // JudgeOverKill sets this flag on the members; it is lowered only after the abilities were
        // tested, so it still stands while their conditions are checked.
        foreach (var member in Party.partyCharas)
            member.isOverKillAttacker = false;
    }

    /// <summary>The battle begins; only now the hit points are counted, since abilities may raise them.</summary>
    public void AbilityActivateCheck_BattleStart()
    {
        ActivateAbilities(static (_, x) => x.ability_timing is BLOCKSTABLE or BATTLESTART);
        Party.InitMaxHP();
        battleMain.EnemyAblityActivateCheck(static x => x is BLOCKSTABLE or BATTLESTART);
        EffectTurnUpdateAbilityOnly();
        battleMain.AbilityActivateCheck_GimmickPlay();
        battleMain.AbilityActivateCheck_TurnUpdate();
    }

    /// <summary>Asks every ability that the test lets through whether its conditions hold.</summary>
    internal void ActivateAbilities(Func<PartyMemberCharaManager, _SD_CharaAbilityMaster, bool> isMeant, int activatePhase = -1, bool isTrickCheckOk = false, AbilityFlashStack? stack = null)
    {
        foreach (var member in Party.partyCharas)
        {
            if (member.badStatusEffectManagerObj.CheckStop_Ability())
                continue;
            for (var i = 0; i < member.abilityDatalist.Count; i++)
            {
                var ability = member.abilityDatalist[i];
                if (!isMeant(member, ability) || !member.abilityEffectManagerObj.AbilityTriggerCheck(ability, isTrickCheckOk))
                    continue;
                AbilitySetEffect(member, ability, i, activatePhase, stack);
                // Abilities of BATTLESTART take hold without a notice, while those of BLOCKSTABLE
                // are announced even when the same call runs both.
                if (ability.ability_timing != BATTLESTART)
                    Party.AbilityOccurredViewManagerObj.Call(member.manageNum, ability);
            }
        }
    }

    private void AbilitySetEffect(PartyMemberCharaManager member, _SD_CharaAbilityMaster ability, int listNumber, int activatePhase, AbilityFlashStack? stack)
    {
        if (MasterDataStore.Instance.GetCharaAbilityEffectData(ability.ability_effect_id) is not { } effect)
            return;
        for (var i = 0; i < effect.ability_effect.Length; i++)
        {
            // A zero marks an unused column. It is skipped and not taken as the end, so effects 5,
            // 0, 7 give works for columns 0 and 2.
            if (effect.ability_effect[i] == 0)
                continue;
            var work = member.abilityEffectManagerObj.AddEffect(new AbilityEffectWork
            {
                Terms = AbilityTerms.Of(ability),
                abilitylistnum = listNumber,
                Column = i,
                effect_id = effect.ID,
                effect_type = effect.ability_effect[i],
                effect_param = effect.ability_param[i],
                effect_param_ex1 = effect.ability_param_ex1[i],
                effect_param_ex2 = effect.ability_param_ex2[i],
                activatePhase = activatePhase,
                activateTurnCount = battleMain.TurnCount,
            });
            // The work is on the member by now; with a stack its run is left to a later GiveAll,
            // without one it runs at once.
            if (stack != null)
                stack.Add(member, work, battleMain.AbilityLogicManager.GetLogic(work.effect_type));
            else
                member.abilityEffectManagerObj.FlashEffectRun(work);
        }
    }

    private void EffectTurnUpdateAbilityOnly()
    {
        foreach (var member in Party.partyCharas)
            member.abilityEffectManagerObj.EffectTurnUpdate(battleMain);
        Party.ReloadMaxHPWhenNeeded();
        Party.UpdateBuffIconViewAll();
        battleMain.UpdateEnemyAbilities();
    }
}
