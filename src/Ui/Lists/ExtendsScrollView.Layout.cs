namespace Orvel.Game;

public partial class ExtendsScrollView
{
    /// <summary>On which side cells stand that are narrower than the list.</summary>
    public enum TopAnchor
    {
        Left_or_down = 0,
        Center = 1,
        Right_or_up = 2,
    }

    public enum Layout
    {
        Vertical = 0,
        Horizontal = 1,

        /// <summary>Cells differ a little in height; the least height says how many there must be.</summary>
        VerticalEx = 2,

        /// <summary>Cells differ much in height.</summary>
        VerticalEx2 = 3,
    }
}
