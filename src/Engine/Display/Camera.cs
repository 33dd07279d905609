using System.Numerics;

namespace Orvel.Engine;

/// <summary>Looks at a part of the world. Points convert between world, view and screen at any moment.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> Live = [];
    private float _size = 5;

    /// <summary>Half the height of what is seen, in world units.</summary>
    public float Size
    {
        get => _size;
        set
        {
            _size = value;
            PlaceCanvases();
        }
    }

    /// <summary>Cameras with a higher order draw over those with a lower one.</summary>
    public int Order { get; set; }

    /// <summary>The object layers that are seen.</summary>
    public LayerMask Mask { get; set; } = LayerMask.All;

    /// <summary>The part of the screen that the picture fills, from (0, 0) at the lower left to (1, 1).</summary>
    public Area View { get; set; } = new(Vector2.Zero, Vector2.One);

    /// <summary>Fills the view before anything is drawn; nothing where it is clear.</summary>
    public Color Background { get; set; } = Color.Clear;

    /// <summary>An overlay draws only where the list of another camera names it.</summary>
    public bool IsOverlay { get; set; }

    /// <summary>Drawn over this camera's picture, in this order.</summary>
    public List<Camera> Overlays { get; } = [];

    /// <summary>The first active camera that is no overlay.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Live)
                if (!camera.IsOverlay)
                    return camera;
            return null;
        }
    }

    /// <summary>All active cameras.</summary>
    public static IReadOnlyList<Camera> All => Live;

    public Vector2 ToScreen(Vector2 world) => Vector2.Transform(world, ToScreenMatrix);

    public Vector2 FromScreen(Vector2 screen) => Matrix3x2.Invert(ToScreenMatrix, out var back) ? Vector2.Transform(screen, back) : Vector2.Zero;

    /// <summary>From (0, 0) at the lower left of the camera's picture to (1, 1).</summary>
    public Vector2 ToView(Vector2 world) => (ToScreen(world) / Screen.Size - View.Min) / View.Size;

    public Vector2 FromView(Vector2 view) => FromScreen((View.Min + view * View.Size) * Screen.Size);

    internal Matrix3x2 ToScreenMatrix => MatrixFrom(Object.WorldPosition, Object.WorldAngle, _size);

    /// <summary>From the middle of a canvas that fills the view to the screen.</summary>
    internal Matrix3x2 ScreenFromView => Matrix3x2.CreateScale(View.Size.Y) * Matrix3x2.CreateTranslation(View.Middle * Screen.Size);

    /// <summary>From the world to the screen, at a moment between two logic frames.</summary>
    internal Matrix3x2 DrawnMatrix(float share) => ToScreenMatrix;

    protected override void OnEnabled()
    {
        Live.Add(this);
        Object.Moved += PlaceCanvases;
        PlaceCanvases();
    }

    protected override void OnDisabled()
    {
        Live.Remove(this);
        Object.Moved -= PlaceCanvases;
    }

    private Matrix3x2 MatrixFrom(Vector2 position, float angle, float size)
    {
        var scale = View.Size.Y * Screen.Height / (2 * size);
        return Matrix3x2.CreateTranslation(-position)
            * Matrix3x2.CreateRotation(-angle * (MathF.PI / 180))
            * Matrix3x2.CreateScale(scale)
            * Matrix3x2.CreateTranslation(View.Middle * Screen.Size);
    }

    private void PlaceCanvases()
    {
    }
}
