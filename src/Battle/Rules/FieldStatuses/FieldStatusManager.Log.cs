namespace Orvel.InGame;

/// <summary>Steps back to how the field was.</summary>
public sealed partial class FieldStatusManager
{
    /// <summary>Takes over the statuses of a log; the log keeps its own. Nothing happens when they are still the same.</summary>
    public void FieldResetByLog(IReadOnlyDictionary<int, FieldStatus>? loglist)
    {
        if (loglist != null && loglist.Count == FieldStatusList.Count && loglist.Values.All(x => FieldStatusList.Exists(y => y.MakeKeyForLog() == x.MakeKeyForLog())))
            return;
        Remove([.. FieldStatusList]);
        if (loglist != null)
            FieldStatusList.AddRange(loglist.OrderBy(static x => x.Key).Select(static x => x.Value.Clone()));
        foreach (var status in FieldStatusList.FindAll(static x => x.EffectTurn > 0))
            Logic.GetLogic(status.StatusType).OnRefreshFieldView(this, status);
        battlemainobj.physicsSimulateController.ResetGravity();
    }
}
