/*
 * Computes what the party's strikes and skills take from the enemies, and applies it while
 * computing. EvaluateAttack serves both: it picks a target, draws one spread for the whole strike
 * and lets CalcDamage handle the members one by one, each blow lowering the target's hit points
 * and adding to a CalcData. CalcDamage multiplies the base attack and the trick part by the same
 * factors, then applies Limit. JudgeOverKill looks at the sum afterwards, and a skill that strikes
 * all enemies repeats the blows on the others. The virtual methods let a subclass replace single
 * factors or the whole evaluation.
 */
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>How much the party's strikes and skills hurt.</summary>
public partial class OrvelBattlePlayerActionController
{
    public const float NORMALDAMAGE_GOOD_ATTRIBUTECOMPATI = 2.5f;
    public const float NORMALDAMAGE_BAD_ATTRIBUTECOMPATI = 0.5f;
    private const float GOODCOMPATI = 1.5f;
    private const float OVERKILL_FACTORDAMAGE = 1.25f;
    private const int OverKillCharge = 10, BlockCharge = 10, OwnBlockCharge = 20;
    private const int SpreadSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_NORMALDAMAGEATTACKRAND, SpreadEnd = 100;
    private const int AppearanceSeed = OrvelBattleBlockController.INGAME_RANDOMSEED_TYPE_BASE_NORMALDAMAGEATTACK_FORAPP_RAND, Appearances = 2, StepsPerAppearance = 3;

    /// <summary>From which side the members strike: 0 or 3.</summary>
    public int attack_app_Rand { get; private set; }

    /// <summary>Works out a strike of the whole party and takes it from the target.</summary>
    /// <param name="skilluser">Whose skill it is; none for the strike of a turn.</param>
    public virtual CalcData EvaluateAttack(PartyMemberCharaManager? skilluser)
    {
        foreach (var enemy in Enemies.EnemyList)
            enemy.ResetTotalDamageOneTurn();
        var data = new CalcData { Target = ChooseTarget() };
        // Without a target the result stays empty, with a damage of 0 and no records, which
        // callers must expect.
        if (data.Target == null)
            return data;
        attack_app_Rand = battleMain.RandamRangeForMultiInt(0, Appearances, AppearanceSeed) * StepsPerAppearance;
        var power = skilluser == null ? 1 : CalcTensionAttackPower(skilluser);
        var spread = CalcAttackRandomNew();
        // An ailment that stops the normal attack keeps a member out of a turn's strike but not
        // out of a skill, to which all members add damage.
        foreach (var member in Party.partyCharas)
            if (skilluser != null || !member.badStatusEffectManagerObj.CheckStop_NormalAttack())
                CalcDamage(data, member, data.Target, power, spread, skilluser);
        // Judged on the full sum, so it must follow the loop; the blows on other enemies below are
        // not judged.
        JudgeOverKill(data, data.Target);
        if (skilluser != null && Statuses.CheckSkillAttackAll(skilluser))
            foreach (var other in Enemies.GetEnemyAliveList().Where(x => x != data.Target))
            {
                var blow = new CalcData { Target = other };
                foreach (var member in Party.partyCharas)
                    CalcDamage(blow, member, other, power, spread, skilluser);
                // Only the sum is kept: these blows stay out of TotalDamage, and their records are
                // dropped.
                data.DamageToOthers += blow.TotalDamage;
            }
        return data;
    }

    /// <summary>Damage that a skill deals without a blow.</summary>
    public int CalcDirectSkillDamage(PartyMemberCharaManager user, EnemyManager enemy, float skilldamage) =>
        enemy.abilityEffectManagerObj.CheckFixedDamageTaken0(true) ? 0
        : enemy.abilityEffectManagerObj.CheckFixedDamageTaken1(true) ? 1
        : (int)(CalcDamageChangeRateByPlayerAttack(user, true) * skilldamage * CalcTakenDamageChangeRateByPlayerAttack(enemy));

    /// <summary>A dropped block charges all skills, most those of its own attribute.</summary>
    public void AddTensionAttackGauge(OrvelObject block)
    {
        if (battleMain.InGameTutorialManagerObj.isTutorial())
            return;
        foreach (var member in Party.partyCharas)
            member.AddSpecialAttackCount(block.attribute == member.GetCharaSDData.attribute ? OwnBlockCharge : BlockCharge);
    }

    /// <summary>The factor of an attacking attribute against a defending one.</summary>
    public static float PlayerAttackAtributeCompati(int attackerAttribute, int defenderAttribute) => DefineEtc.CheckAtributeCompati(attackerAttribute, defenderAttribute) switch
    {
        DefineEtc.ATRIBUTE_COMPATI_ADVANTAGE => NORMALDAMAGE_GOOD_ATTRIBUTECOMPATI,
        DefineEtc.ATRIBUTE_COMPATI_DISADVANTAGE => NORMALDAMAGE_BAD_ATTRIBUTECOMPATI,
        _ => 1,
    };

    /// <summary>What is left of a blow against such a target.</summary>
    public virtual float ShareOfBlow(PartyMemberCharaManager member, bool isSkill) => 1;

    protected virtual float CompareAttributes(PartyMemberCharaManager member, EnemyManager target) =>
        PlayerAttackAtributeCompati(member.GetCharaSDData.attribute, target.GetEnemyData.attribute);

    /// <summary>The enemy that the player has tapped, else the leftmost one.</summary>
    private EnemyManager? ChooseTarget() => Enemies.GetEnemyByManageNum(battleMain.targetedEnemy) is { } chosen && !chosen.isHP0() ? chosen
        : Enemies.GetEnemyAliveList().MinBy(static x => x.Object.WorldPosition.X);

    /// <summary>
    /// The factor is 1 plus the draw divided by Whole, so chance can only strengthen a strike; a
    /// draw of 0 leaves it unchanged.
    /// </summary>
    private float CalcAttackRandomNew() => battleMain.isDamageCalcRandom
        ? (battleMain.RandamRangeForMultiInt(0, SpreadEnd, SpreadSeed) + FieldStatusManager.Whole) / FieldStatusManager.Whole : 1;

    /// <summary>The skill's number is a percentage.</summary>
    private float CalcTensionAttackPower(PartyMemberCharaManager skilluser) =>
        Statuses.tensionAttackChangeByChara(skilluser, skilluser.GetCharaSkillData.sp_attack / 100f);

    private void CalcDamage(CalcData data, PartyMemberCharaManager member, EnemyManager target, float power, float spread, PartyMemberCharaManager? skilluser)
    {
        var isSkill = skilluser != null;
        var enemy = target.GetEnemyData;
        var attribute = CompareAttributes(member, target);
        // Weapon type 0 matches no weakness, and an enemy without a list gives 1.
        var weapon = member.GetCharaData.weaponType != 0 && enemy.weak_weapon?.Contains(member.GetCharaData.weaponType) == true ? GOODCOMPATI : 1;
        var race = member.abilityEffectManagerObj.GetRaceAttackPowerUpPerFloat(enemy.race, isSkill);
        // A party without hit points multiplies its blows by 0; Limit comes later and can still
        // set a fixed value.
        var alive = Party.GetNowHP() > 0 ? 1 : 0;
        var change = CalcDamageChangeRateByPlayerAttack(member, isSkill);
        var taken = CalcTakenDamageChangeRateByPlayerAttack(target);
        var share = ShareOfBlow(member, isSkill);
        // Both parts of a blow share these factors. A strength of 200 with attribute 2.5, weapon
        // 1.5 and all else at 1 gives 750.
        float Hurt(float strength) => power * strength * spread * attribute * weapon * race * alive * change * taken * share;
        var (attack, trick) = Limit(member, target, isSkill, Hurt(CalcBaseAttack(member, isSkill)), Hurt(CalcTrickAttackAdd(member, isSkill)));
        target.DamageHP(attack + trick);
        battleMain.AddGiveDamageOneTurn(attack + trick);
        // Only these three factors decide the wording: race 1, weapon 1.5 and attribute 0.5 make
        // 0.75, so the blow shows as resisted.
        var advantage = race * (weapon * attribute);
        data.Add(attack, trick, advantage);
        // In a skill every member's damage counts in the totals, but only the user gets a record,
        // as he alone is seen striking.
        if (skilluser == null || skilluser == member)
            data.CharacterDamageDataList.Add(new MiniCharaSkelController.DamageData
            {
                damage = attack,
                type = attack + trick > 0 ? CalcData.TextTypeOf(advantage) : AttackDamageText.DAMAGETYPE_NORMAL,
                isSPAttack = isSkill,
                isGoalTurnDamage = battleMain.isGoalTurnForAttack,
                target = target,
                attacker = member,
            });
    }

    /// <summary>Some enemies and ailments leave next to nothing of a blow.</summary>
    private static (int Attack, int Trick) Limit(PartyMemberCharaManager member, EnemyManager target, bool isSkill, float attack, float trick)
    {
        // The order decides: a target fixed at 0 overrides one fixed at 1, and the member's own
        // ailments come last.
        if (target.abilityEffectManagerObj.CheckFixedDamageTaken1(isSkill))
            (attack, trick) = (1, 0);
        if (target.abilityEffectManagerObj.CheckFixedDamageTaken0(isSkill))
            (attack, trick) = (0, 0);
        if (member.badStatusEffectManagerObj.CheckAttackDamageDown())
            attack = 1;
        if (member.badStatusEffectManagerObj.CheckTrickAttackDamageDown())
            trick = 0;
        return ((int)attack, (int)trick);
    }

    /// <summary>The member's attack with everything that strengthens and weakens it.</summary>
    private int CalcBaseAttack(PartyMemberCharaManager member, bool isSkill)
    {
        // Such an ailment takes away only the buffs from statuses; the rise from the member's
        // abilities still counts.
        var isBuffStopped = member.badStatusEffectManagerObj.CheckStop_Buff();
        var add = isBuffStopped ? 0 : Statuses.AttackPowerAddChangeByChara(member);
        var up = 1 + (isBuffStopped ? 0 : Statuses.AttackPowerUpMultiChangeByChara(member)) / FieldStatusManager.Whole
            + member.abilityEffectManagerObj.GetAttackPowerUpPer(isSkill) / FieldStatusManager.Whole;
        // The abilities' figure is added and the statuses' is subtracted, so the first weakens
        // only when it is negative. The floor keeps a share of the attack however much adds up.
        var down = Math.Max(FieldStatusManager.SmallestShare,
            1 + (member.abilityEffectManagerObj.GetAttackPowerDownPer(isSkill) - Statuses.AttackPowerDownMultiChangeByChara(member)) / FieldStatusManager.Whole);
        // The flat addition is not scaled: add 50, up 1.5, attack 1000 and down 0.5 give 50 + 750
        // = 800.
        return (int)(add + up * member.GetCharaData.attack_Power * down);
    }

    /// <summary>Trick points make the blow stronger, every full hundred a little more.</summary>
    private float CalcTrickAttackAdd(PartyMemberCharaManager member, bool isSkill)
    {
        var points = battleMain.trickPlayControllerObj.GetTrickPlayTotalPoint();
        // With 250 points and a trick attack of 500 after statuses, two full hundreds give 1 +
        // 0.05 × 2 = 1.1, the rest gives 500 × 250 / 625 = 200, and the result is 220. Without
        // points it is 0.
        return (1 + 0.05f * (points / 100)) * (Statuses.trickAttackChangeByChara(member, member.GetCharaData.trick_attack, isSkill) * points / 625);
    }

    private float CalcDamageChangeRateByPlayerAttack(PartyMemberCharaManager member, bool isSkill)
    {
        var abilities = member.abilityEffectManagerObj;
        var buff = member.badStatusEffectManagerObj.CheckStop_Buff() ? 0 : Statuses.buffDamageUpByCharaRate(member);
        // Ordinary weakening stops at SmallestShare, while the forced kind may go down to 0 and
        // wipe out the blow.
        return (1 + buff + abilities.CalcDamageUpRate(isSkill))
            * Math.Max(FieldStatusManager.SmallestShare, 1 + abilities.CalcDamageDownRate(isSkill) + Statuses.debuffDamageDownByCharaRate(member))
            * Math.Max(0, 1 + Statuses.debuffForceDamageDownByCharaRate(member));
    }

    private float CalcTakenDamageChangeRateByPlayerAttack(EnemyManager enemy) =>
        (1 + Statuses.debuffTakenDamageUpByEnemyRate(enemy)) * Math.Max(FieldStatusManager.SmallestShare, 1 + Statuses.buffTakenDamageDownByEnemyRate(enemy));

    /// <summary>A blow far beyond an enemy's end charges all skills. Another party knows no such end.</summary>
    private void JudgeOverKill(CalcData data, EnemyManager target)
    {
        var isHeld = battleMain.InGameTutorialManagerObj.GetEnemyHpHeld(target) > 0;
        if (data.TotalDamage < target.HpBeforeAttack || isHeld || target.IsStandIn)
            return;
        if (target.manageNum == battleMain.targetedEnemy)
            battleMain.uiController.ResetTargetedEnemy();
        // With 1000 hit points before the strike, 1249 damage beats the enemy but stops here; 1250
        // goes on, with 250 as the excess.
        if (target.HpBeforeAttack * OVERKILL_FACTORDAMAGE > data.TotalDamage)
            return;
        data.OverKillDamage = data.TotalDamage - target.HpBeforeAttack;
        foreach (var member in Party.partyCharas)
        {
            // The flag stays until AbilityActivateCheck_OverKill lowers it; the tutorial withholds
            // only the charge.
            member.isOverKillAttacker = true;
            if (!battleMain.InGameTutorialManagerObj.isTutorial())
                member.ChargeSkill(OverKillCharge);
        }
    }
}
