using System.Numerics;

namespace Orvel.Engine;

/// <summary>Looks at a part of the world. Points convert between world, view and screen at any moment.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> Live = [];
    private Gliding _size = new(5);
    private int _order;
    private Area _view = new(Vector2.Zero, Vector2.One);

    /// <summary>Half the height of what is seen, in world units.</summary>
    public float Size
    {
        get => _size.Value;
        set
        {
            _size.Value = value;
            Canvas.FollowCameras();
        }
    }

    /// <summary>Cameras with a higher order draw over those with a lower one.</summary>
    public int Order
    {
        get => _order;
        set
        {
            _order = value;
            if (Live.Remove(this))
                Enter();
        }
    }

    /// <summary>The object layers that are seen.</summary>
    public LayerMask Mask { get; set; } = LayerMask.All;

    /// <summary>The part of the screen that the picture fills, from (0, 0) at the lower left to (1, 1).</summary>
    public Area View
    {
        get => _view;
        set
        {
            _view = value;
            Canvas.FollowCameras();
        }
    }

    /// <summary>Fills the view before anything is drawn; nothing where it is clear.</summary>
    public Color Background { get; set; } = Color.Clear;

    /// <summary>An overlay draws only where the list of another camera names it.</summary>
    public bool IsOverlay { get; set; }

    /// <summary>Drawn over this camera's picture, in this order.</summary>
    public List<Camera> Overlays { get; } = [];

    /// <summary>Draws into this picture instead of the screen, together with its overlays.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>Whether the <see cref="PostProcessing"/> of the scene changes what this camera and those below it have drawn.</summary>
    public bool IsPostProcessed { get; set; }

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

    /// <summary>All active cameras, those that are drawn first before the others.</summary>
    public static IReadOnlyList<Camera> All => Live;

    public Vector2 ToScreen(Vector2 world) => Vector2.Transform(world, ToScreenMatrix);

    public Vector2 FromScreen(Vector2 screen) => Matrix3x2.Invert(ToScreenMatrix, out var back) ? Vector2.Transform(screen, back) : Vector2.Zero;

    /// <summary>From (0, 0) at the lower left of the camera's picture to (1, 1).</summary>
    public Vector2 ToView(Vector2 world) => (ToScreen(world) / Screen.Size - View.Min) / View.Size;

    public Vector2 FromView(Vector2 view) => FromScreen((View.Min + view * View.Size) * Screen.Size);

    internal Matrix3x2 ToScreenMatrix => Look(Object.WorldPosition, Object.WorldAngle * (MathF.PI / 180), Size);

    /// <summary>From the middle of a canvas that fills the view to the screen.</summary>
    internal Matrix3x2 ScreenFromView => Matrix3x2.CreateScale(View.Size.Y) * Matrix3x2.CreateTranslation(View.Middle * Screen.Size);

    /// <summary>From the world to the screen, at a moment between two logic frames.</summary>
    internal Matrix3x2 DrawnMatrix(float share)
    {
        var place = Object.DrawnWorld(share);
        return Look(place.Translation, MathF.Atan2(place.M12, place.M11), _size.At(share, Object));
    }

    protected override void OnEnabled()
    {
        Enter();
        Object.Moved += Canvas.FollowCameras;
        Canvas.FollowCameras();
    }

    protected override void OnDisabled()
    {
        Live.Remove(this);
        Object.Moved -= Canvas.FollowCameras;
        Canvas.FollowCameras();
    }

    internal static void Reset() => Live.Clear();

    private void Enter()
    {
        var place = Live.FindIndex(x => x._order > _order);
        Live.Insert(place < 0 ? Live.Count : place, this);
    }

    private Matrix3x2 Look(Vector2 position, float angle, float size) =>
        Matrix3x2.CreateTranslation(-position)
        * Matrix3x2.CreateRotation(-angle)
        * Matrix3x2.CreateScale(View.Size.Y * Screen.Height / (2 * size))
        * Matrix3x2.CreateTranslation(View.Middle * Screen.Size);
}
