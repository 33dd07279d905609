namespace Orvel.Game;

/// <summary>The pages of a strip: the one that is seen and its neighbours.</summary>
public enum DragmentPosition
{
    Left = -1,
    Center = 0,
    Right = 1,
}
