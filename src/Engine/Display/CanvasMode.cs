namespace Orvel.Engine;

public enum CanvasMode
{
    /// <summary>Over all cameras, one unit a pixel of the screen.</summary>
    Screen,

    /// <summary>Fills the view of a camera and moves with it.</summary>
    Camera,

    /// <summary>Stands in the world like any other object.</summary>
    World,
}
