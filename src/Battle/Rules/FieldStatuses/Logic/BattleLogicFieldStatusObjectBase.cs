using Orvel.InGame.Common;

namespace Orvel.InGame;

/// <summary>How field statuses of one type behave over the turns, and what their ends set off.</summary>
public class BattleLogicFieldStatusObjectBase : BattleLogicObjectTemplate<int>
{
    /// <summary>When such a status loses a turn.</summary>
    public FieldStatusMoment Moment { get; init; } = FieldStatusMoment.BlockStable;

    /// <summary>Ends when the structure passes a line.</summary>
    public bool isLineOverRemove { get; init; }

    /// <summary>Ends with the wave.</summary>
    public bool IsWaveClearRemove { get; init; }

    /// <summary>Named in the list of effects.</summary>
    public bool isActiveEffectListUp { get; init; } = true;

    /// <summary>A status has ended.</summary>
    public virtual void OnFieldViewRemoveAtStatusOne(FieldStatusManager manager, FieldStatusManager.FieldStatus status) { }

    /// <summary>Statuses of this type have ended; others may be left.</summary>
    public virtual void OnFieldViewRemoveAtStatusType(FieldStatusManager manager) { }

    /// <summary>The field is shown anew after a step back.</summary>
    public virtual void OnRefreshFieldView(FieldStatusManager manager, FieldStatusManager.FieldStatus status) { }

    /// <summary>In another player's structure a block has met what belongs to the status.</summary>
    public virtual void Multi_SyncOrvelObjectsPositionHitToFieldObject(FieldStatusManager.FieldStatus status, OrvelObject block) { }
}
