/*
 * Shows the charges of enemies in two stages that must not overlap. ShowChargesAsync first awaits
 * the breaks of cancelled charges, and only then collects those that remain and shows their
 * countdowns together over the black background. RemoveChargeAttackEffectAsync can also be called
 * alone, as it is when a lost battle is taken up again.
 */
namespace Orvel.InGame;

/// <summary>Enemies that gather for a great blow: how many turns are left, and the ones that were broken off.</summary>
public abstract partial class OrvelBattleMain
{
    /// <summary>Shows the break of every charge that the party has broken off.</summary>
    public Task RemoveChargeAttackEffectAsync(Action? onBgStart, Action? onBgEnd)
    {
        // Copied and cleared before a view starts, so a further call does not show the same break
        // again. Enemies without hit points or without a countdown view are dropped silently.
        var canceled = fieldStatusManagerObj.ChargeCanceledEnemyList.ToArray();
        fieldStatusManagerObj.ChargeCanceledEnemyList.Clear();
        return Task.WhenAll(canceled.Select(enemy => enemy.ChargeCancelBar?.ChargeCountDown is { } view && !enemy.isHP0()
            ? view.ShowBreak(() => enemy.EnemyForEffectObj?.PlayAnimationChargeCancel(), onBgStart, onBgEnd)
            : Task.CompletedTask));
    }

    private async Task ShowChargesAsync()
    {
        Action start = enemyActionController.EnemyBlackBGStart;
        // In the enemies' attack turn the end does nothing, so the background is not taken away
        // here.
        Action end = enemyActionController.IsEnemyAttackTurn() ? static () => { } : enemyActionController.EnemyBlackBGEnd;
        await RemoveChargeAttackEffectAsync(start, end);
        var charges = CollectCharges();
        if (charges.Count == 0)
            return;
        start();
        await Task.WhenAll(charges.Select(x => ShowCharge(x.Enemy, x.TurnsLeft)));
        end();
    }

    /// <summary>A charge that is complete has no turns left.</summary>
    private List<(EnemyManager Enemy, int TurnsLeft)> CollectCharges()
    {
        var statuses = fieldStatusManagerObj.CollectFieldStatus(FieldStatusManager.FieldStatus.FIELDSTATUS_CHARGE_ATTACK);
        var charges = new List<(EnemyManager, int)>();
        foreach (var enemy in EnemysManagerObj.EnemyList)
        {
            if (enemy.isHP0())
                continue;
            // Activation outranks the field status: an activated enemy is listed with 0 even if
            // its status still says 2.
            if (enemy.IsChargeAttackActivated)
                charges.Add((enemy, 0));
            else if (statuses.Find(x => x.TargetNum == enemy.manageNum) is { } status)
                charges.Add((enemy, status.EffectTurn));
        }
        return charges;
    }

    private static Task ShowCharge(EnemyManager enemy, int turnsLeft)
    {
        // The last turn, 1, passes true to the animation. At 0 the animation is skipped, yet the
        // countdown view still shows the 0.
        if (turnsLeft > 0)
            enemy.EnemyForEffectObj?.PlayAnimationChargeProgress(turnsLeft == 1);
        return enemy.ChargeCancelBar?.ChargeCountDown is { } view ? view.ShowCountDownAsync(turnsLeft, null, null) : Task.CompletedTask;
    }
}
