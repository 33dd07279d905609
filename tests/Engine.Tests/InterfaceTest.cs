using System.Numerics;

namespace Orvel.Engine.Tests;

/// <summary>A canvas over the whole screen, and a finger on it. Places are pixels of the screen, y up.</summary>
public abstract class InterfaceTest : EngineTest
{
    protected readonly SceneObject Root;

    protected InterfaceTest()
    {
        Root = new SceneObject("Root", withRectangle: true);
        Root.Add<Canvas>().Mode = CanvasMode.Screen;
    }

    /// <summary>Makes an object of this size with its middle at a place of its parent, counted from the parent's middle.</summary>
    protected SceneObject Make(string name, float width, float height, float x = 0, float y = 0, SceneObject? parent = null)
    {
        var made = new SceneObject(name, parent ?? Root, withRectangle: true);
        made.Rectangle!.Size = new Vector2(width, height);
        made.Position = new Vector2(x, y);
        return made;
    }

    protected T Make<T>(string name, float width, float height, float x = 0, float y = 0, SceneObject? parent = null) where T : Component, new()
    {
        var made = Make(name, width, height, x, y, parent);
        made.Add<Image>();
        return made.Add<T>();
    }

    protected static Vector2 Middle(Component x) => x.Object.AreaOnScreen().Middle;

    protected static void Press(Vector2 place)
    {
        TouchSource.Begin(0, place);
        Frames(1);
    }

    protected static void Move(Vector2 place)
    {
        TouchSource.Move(0, place);
        Frames(1);
    }

    protected static void Lift(Vector2 place)
    {
        TouchSource.End(0, place);
        Frames(1);
    }

    protected static void Tap(Component x)
    {
        Press(Middle(x));
        Lift(Middle(x));
    }
}
