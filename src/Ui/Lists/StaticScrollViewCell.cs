using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A cell that a list uses again and again.</summary>
public sealed record StaticScrollViewCell(ScrollViewItemBase cell)
{
    public Rectangle transform => cell.Object.Rectangle!;
}
