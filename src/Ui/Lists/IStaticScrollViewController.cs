namespace Orvel.Game;

/// <summary>Owns the data of a list and shows it in the cells that the list hands over.</summary>
public interface IStaticScrollViewController
{
    int StaticScrollViewCellCount { get; }

    /// <summary>Asked only by a list whose cells differ in height.</summary>
    float HeightOf(int index) => 0;

    /// <summary>Makes one more cell.</summary>
    ScrollViewItemBase InitCell();

    void UpdateCell(int index, ScrollViewItemBase cell);
}
