using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>A battle without chance, in which a test looks at single members and enemies.</summary>
public abstract class FightersTest : BattleTest
{
    /// <summary>The first attack line of the first quest, and the way from each to the next, in meters.</summary>
    protected const int FirstLine = 12, StepOfLines = 8;

    protected const int Blow = 10;

    private const int Pause = 3;
    private const float OutOfTheWay = -2;

    /// <summary>All enemies strike in every third turn, whatever else the tables teach them.</summary>
    protected FightersTest()
    {
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Where(static _ => true))
            (enemy.action_group, enemy.action_id, enemy.action_turn, enemy.next_action) = (0, [Blow], [Pause], [1]);
        Begin();
        Battle.isDamageCalcRandom = false;
    }

    protected PartyMembersManager Party => Battle.PartyMembersManagerObj;

    protected PartyMemberCharaManager Leader => Party.partyCharas[0];

    protected EnemyManager Enemy => Battle.EnemysManagerObj.GetEnemyByManageNum(0)!;

    protected FieldStatusManager Statuses => Battle.fieldStatusManagerObj;

    /// <summary>What the party's strike takes at this moment.</summary>
    protected float StrikeNow(PartyMemberCharaManager? skillUser = null)
    {
        var strike = Battle.playerActionController.EvaluateAttack(skillUser);
        Enemy.RecoverHP(int.MaxValue);
        return strike.TotalDamage;
    }

    /// <summary>What a blow of the enemy takes at this moment.</summary>
    protected float BlowNow(EnemyManager? striker = null)
    {
        var before = Party.totalDamageReceived;
        Battle.enemyActionController.SetDisturbEnemyAttackDamageSetting(striker ?? Enemy, new EnemyAction());
        Battle.enemyActionController.PlayerDamageEffectPlay();
        return Party.totalDamageReceived - before;
    }

    /// <summary>The enemies do it after the next drop; afterwards they only wait.</summary>
    protected void Suffer(int skill)
    {
        Teach(skill);
        Drop();
        Recover();
    }

    protected void Teach(int skill)
    {
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
        {
            enemy.RecoverHP(int.MaxValue);
            enemy.Learn(skill, pause: 99);
        }
    }

    protected void Use(PartyMemberCharaManager member)
    {
        member.ChargeSkill(member.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn || Battle.isSettled);
        Battle.OnActiveSkillUse(member.manageNum);
        WaitFor(() => !Battle.playerActionController.isSkillPlaying || Battle.isSettled);
    }

    /// <summary>Brings a block up to an attack line, so that the party strikes in this turn, once for every line below it.</summary>
    protected void Strike(int lines = 1)
    {
        var held = Blocks.GeneOrvelObject!;
        Drop();
        var lineHeight = Battle.LineManagerObj.GetZeroMeterHeight();
        held.SetRock();
        held.Object.WorldPosition = new(OutOfTheWay, lineHeight + (FirstLine + (lines - 1.5f) * StepOfLines) * LineManager.GetOneMeter());
        Drop(3);
    }

    protected void Recover()
    {
        Party.SetHPDirect(Party.GetMaxHP());
        Enemy.RecoverHP(int.MaxValue);
        Enemy.HPViewUpdate();
    }

    protected FieldStatus Place(int type, float power, int target, int turns = 3, int rateType = RatioRate)
    {
        var status = new FieldStatus
        {
            StatusType = type, SettedEffectPower = power, rateType = rateType, TargetType = target, TargetAttribute = -1, EffectTurn = turns,
            SourceType = target == EffectTarget.CHARAALL ? FieldStatus.FIELD_SOURCETYPE_PLAYER : FieldStatus.FIELD_SOURCETYPE_ENEMY,
        };
        Statuses.FieldStatusAdd(status);
        return status;
    }
}
