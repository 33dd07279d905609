using System.Numerics;
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>A ground made of cells, against which blocks can fit.</summary>
public sealed class BaseGroundObject : Component
{
    [Drawn]
    public Vector2[] hexCenterList { get; set; } = [];

    public void OrvelAlphaHidden(bool isHidden) => OrvelBattleUtility.Hide(Object, isHidden);

    protected override void OnCreated() => this.Get<Collider>()?.Surface = OrvelBattleUtility.Rough;

    /// <summary>The cell that lies nearest a point.</summary>
    public Vector2 FindNearestCell(Vector2 point) =>
        hexCenterList.Select(Object.ToWorld).DefaultIfEmpty(point).MinBy(x => Vector2.DistanceSquared(x, point));
}
