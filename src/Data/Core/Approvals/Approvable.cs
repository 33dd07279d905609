namespace Orvel.Game;

/// <summary>Asks whether something may begin, and keeps other things from beginning meanwhile.</summary>
public static class Approvable
{
    /// <summary>Without an approver everything may begin.</summary>
    public static bool IsApproval(this IApprover? approver, ApprovableType type = ApprovableType.ALL) =>
        !(type.HasFlag(ApprovableType.Predicate) && approver is IPredicateApprover asked && !asked.Predicate())
        && !(type.HasFlag(ApprovableType.Count) && approver is ICountApprover { RunCount: > 0 });

    public static UnApprovalScope OpenUnApprovalScope(this ICountApprover approver) => new(approver, touchCover: false, buttonFlag: false);

    /// <summary>Keeps touches and buttons away as well.</summary>
    public static UnApprovalScope OpenUnApprovalButtonOffScope(this ICountApprover approver) => new(approver, touchCover: true, buttonFlag: true);
}
