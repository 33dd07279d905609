using System.Numerics;
using Orvel.Engine;

namespace Orvel.Game.Tests.Ui;

/// <summary>A canvas over the whole screen, and fingers on it.</summary>
public abstract class TouchTest : GameTest
{
    protected static readonly Vector2 Middle = new(540, 960);

    protected TouchTest()
    {
        Canvas = new SceneObject("canvas", withRectangle: true);
        Canvas.Add<Canvas>().Mode = CanvasMode.Screen;
    }

    protected SceneObject Canvas { get; }

    /// <summary>In the middle of the screen.</summary>
    protected T Make<T>(float width, float height) where T : Component, new()
    {
        var made = new SceneObject("made", Canvas, withRectangle: true);
        made.Rectangle!.Size = new Vector2(width, height);
        made.Add<Image>();
        return made.Add<T>();
    }

    /// <summary>Touches the middle of the screen for some frames.</summary>
    protected static void Press(int frames)
    {
        TouchSource.Begin(0, Middle);
        Frames(frames);
        TouchSource.End(0, Middle);
        Frames(2);
    }

    protected static void Drag(Vector2 way)
    {
        TouchSource.Begin(0, Middle);
        Frames(1);
        TouchSource.Move(0, Middle + way);
        Frames(1);
        TouchSource.End(0, Middle + way);
        Frames(2);
    }
}
