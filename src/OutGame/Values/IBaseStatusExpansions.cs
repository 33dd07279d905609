/*
 * Adds up statuses, reads one figure by its kind, and pairs each figure with a label or other
 * target. The DataAction methods hand the pairs to a callback in the fixed order HP, ATK, TA. The
 * versions with a total call the three-figure version first and then add their own pair at the
 * end.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Brings the figures of a <see cref="Status"/> together with the things kept for them.</summary>
public static class IBaseStatusExpansions
{
    /// <summary>
    /// A null sequence and null entries count as Zero, so (1, 2, 3), null and (4, 0, 1) give (5, 2,
    /// 4).
    /// </summary>
    public static Status GetSum<T>(this IEnumerable<T?>? targets) where T : IBaseStatus
    {
        var sum = Status.Zero;
        foreach (var target in targets ?? [])
            sum += target?.Status ?? Status.Zero;
        return sum;
    }

    /// <summary>
    /// A Status has its sum as a computed number and not through IStatus_AddTotal, so TOTAL needs a
    /// second case for it; a holder with neither throws.
    /// </summary>
    public static T GetValue<T>(this IStatus<T> status, DefineEtc.BATTLE_STATUS type) => (type, status) switch
    {
        (DefineEtc.BATTLE_STATUS.HP, _) => status.HP,
        (DefineEtc.BATTLE_STATUS.ATK, _) => status.ATK,
        (DefineEtc.BATTLE_STATUS.TA, _) => status.TA,
        (DefineEtc.BATTLE_STATUS.TOTAL, IStatus_AddTotal<T> withTotal) => withTotal.TotalPower,
        (DefineEtc.BATTLE_STATUS.TOTAL, Status { totalPower: T total }) => total,
        _ => throw new ArgumentOutOfRangeException($"index is{type}"),
    };

    public static void DataAction<T, TLabel>(this IStatus<T> target, TLabel hp, TLabel atk, TLabel ta, Action<TLabel, T>? callAction)
    {
        callAction?.Invoke(hp, target.HP);
        callAction?.Invoke(atk, target.ATK);
        callAction?.Invoke(ta, target.TA);
    }

    public static void DataAction<T, TLabel>(this IStatus_AddTotal<T> target, TLabel hp, TLabel atk, TLabel ta, TLabel total, Action<TLabel, T>? callAction)
    {
        target.DataAction(hp, atk, ta, callAction);
        callAction?.Invoke(total, target.TotalPower);
    }

    /// <summary>Writes a status into the labels kept for it.</summary>
    public static void DataAction<T>(this IStatus<T> target, Status status, Action<T, int>? callAction)
    {
        callAction?.Invoke(target.HP, status.hp);
        callAction?.Invoke(target.ATK, status.atk);
        callAction?.Invoke(target.TA, status.ta);
    }

    /// <inheritdoc cref="DataAction{T}(IStatus{T}, Status, Action{T, int}?)"/>
    public static void DataAction_AddTotal<T>(this IStatus_AddTotal<T> target, Status status, Action<T, int>? callAction)
    {
        // DataAction with a status leaves TotalPower untouched, so the sum needs the call below.
        target.DataAction(status, callAction);
        callAction?.Invoke(target.TotalPower, status.totalPower);
    }
}
