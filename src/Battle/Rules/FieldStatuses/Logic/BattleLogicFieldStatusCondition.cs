namespace Orvel.InGame;

/// <summary>A status of persons: it strengthens, weakens or heals, and has an icon beside them.</summary>
public class BattleLogicFieldStatusCondition(ConditionType conditionType, int buffIconId = BuffIconViewManager.BUFFICON_NUM_NONE) : BattleLogicFieldStatusObjectBase
{
    public ConditionType ConditionType { get; } = conditionType;

    public int BuffIconId { get; } = buffIconId;

    /// <summary>What such a status gives back, at once and again at its moment of every turn.</summary>
    public virtual RecoverKind RecoverKind => RecoverKind.None;

    public virtual void RunFieldStatus_Recover(FieldStatusManager manager, FieldStatusManager.FieldStatus status) { }
}
