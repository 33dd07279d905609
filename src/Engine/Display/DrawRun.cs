namespace Orvel.Engine;

/// <summary>Neighbours in the tree that are drawn one after the other.</summary>
internal struct DrawRun(DrawOrder order, Canvas? canvas, int first)
{
    public readonly DrawOrder Order = order;

    /// <summary>The topmost canvas above them; none in the world.</summary>
    public readonly Canvas? Canvas = canvas;

    public readonly int First = first;
    public int Count;

    /// <summary>Place in the tree, which decides where the order doesn't.</summary>
    public int Place;

    public readonly int CompareTo(in DrawRun other) => Order.CompareTo(other.Order) is var order and not 0 ? order : Place.CompareTo(other.Place);
}
