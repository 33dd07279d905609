/*
 * Sets up the bomb's power, task and goal, starts counting, and then shows it. Count subscribes to
 * the battle event that fits the task and returns the action that unsubscribes, which is
 * registered with the status. The status carries the progress in TaskDone; the bomb on screen gets
 * the same status when its appearance starts, so both work on one count.
 */
using Orvel.Engine;
using static Orvel.InGame.EnemyDisturbEffectManager;

namespace Orvel.InGame;

/// <summary>A bomb with a task: it explodes when that is not done in time.</summary>
public sealed class BattleLogicEnemyGimmickObjectThemeBomb : BattleLogicEnemyGimmickObjectBase
{
    protected override void SetDisturbStatusTypeSettingBase(FieldStatusManager.FieldStatus status, EnemySkillEffect effect, int characountForDelay)
    {
        status.SettedEffectPower = Statuses.CalcDamageSkillToPlayerChara(effect.RateType(0), effect.Value(0));
        (status.Task, status.TaskGoal) = ((BombType)effect.Value(1), effect.Value(2));
        var type = status.Task;
        // Comes before the status is added: an unknown task throws here and leaves no status
        // behind. Counting begins now, before the bomb is seen.
        Statuses.AddRemoveEvent(status, Count(status, type));
        Statuses.FieldStatusAdd(status);
        // Depends on the order of BombType: each value up to TrickCount falls into the trick
        // category, so a new one placed there does too.
        var category = type switch
        {
            <= BombType.TrickCount => BombCategory.Trick,
            BombType.AttackDamage => BombCategory.Damage,
            _ => BombCategory.Attack,
        };
        var display = OrvelBattleMainObj.uimanager;
        var show = display.EnemyDisturbEffectManager.Play<DisturbThemeBombEffectController>(EnemyDisturb.ThemeBomb, isOneShot: true, Controller.WaitForDisturbance("a bomb"));
        show.Show(category);
        show.At(DisturbMoment.AppearAnimationStart, () =>
        {
            var bomb = display.CreateThemeBomb(category);
            bomb.Init(type, status);
            // Not awaited; the bomb goes on by itself after this callback returns.
            Statuses.ThemeBombManager.AddNewBombAsync(status, bomb).Forget(this);
        });
    }

    /// <summary>Follows what the bomb asks for. The answer stops it.</summary>
    private Action Count(FieldStatusManager.FieldStatus status, BombType type)
    {
        var (tricks, party) = (OrvelBattleMainObj.trickPlayControllerObj, OrvelBattleMainObj.playerActionController);
        // Kept in variables because unsubscribing needs the same delegate as subscribing. The
        // first counts events and ignores their argument; the second sums it up: damage of 120 and
        // 80 makes 200.
        Action<int> one = _ => status.TaskDone++, all = damage => status.TaskDone += damage;
        switch (type)
        {
            case BombType.FitCount:
                return FollowTricks(TrickPlayController.TRICKTYPE_FIT);
            case BombType.BalanceCount:
                return FollowTricks(TrickPlayController.TRICKTYPE_BALANCE);
            case BombType.RollingCount:
                return FollowTricks(TrickPlayController.TRICKTYPE_ROLL);
            case BombType.TrickCount:
                tricks.OnAddTrickCountEvent += one;
                return () => tricks.OnAddTrickCountEvent -= one;
            case BombType.LineAttackCount:
                party.OnPlayerAttackStartEvent += one;
                return () => party.OnPlayerAttackStartEvent -= one;
            case BombType.SkillAttackCount:
                party.OnSkillAttackStartEvent += one;
                return () => party.OnSkillAttackStartEvent -= one;
            case BombType.AttackDamage:
                OrvelBattleMainObj.OnDamageDealtEvent += all;
                return () => OrvelBattleMainObj.OnDamageDealtEvent -= all;
            // A third kind of failure is not hidden: a value outside the listed tasks stops the
            // setup.
            default:
                throw new ArgumentOutOfRangeException(nameof(type), $"不明なお題ボムの種類です: SkillEffectValue: {type}");
        }

        Action FollowTricks(int kind)
        {
            // The event comes for tricks of other kinds as well; those add 0.
            Action<int> counted = trick => status.TaskDone += trick == kind ? 1 : 0;
            tricks.OnAddTrickCountEvent += counted;
            return () => tricks.OnAddTrickCountEvent -= counted;
        }
    }
}
