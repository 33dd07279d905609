namespace Orvel.Engine;

/// <summary>What decides which of two drawings lies in front: the layer, then the order, then the depth.</summary>
internal readonly record struct DrawOrder(int Layer, int Order, float Depth)
{
    /// <summary>Negative when this one lies behind the other.</summary>
    public int CompareTo(in DrawOrder other) =>
        Layer != other.Layer ? Layer.CompareTo(other.Layer)
        : Order != other.Order ? Order.CompareTo(other.Order)
        : other.Depth.CompareTo(Depth);
}
