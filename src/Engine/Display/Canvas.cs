using System.Numerics;

namespace Orvel.Engine;

/// <summary>
/// Carries interface elements. The topmost canvas of a tree fills its picture with 1080 × 1920 units; one below another
/// canvas draws in its place there, unless it is given a sorting layer or an order of its own.
/// </summary>
public sealed class Canvas : Component
{
    private static readonly List<Canvas> Live = [];

    private CanvasMode _mode;
    private Camera? _camera;
    private SortingLayer? _sortingLayer;
    private int? _order;

    public CanvasMode Mode
    {
        get => _mode;
        set
        {
            // From the screen into the world: the canvas stands where its camera would show it just as before.
            if (IsCreated && _mode == CanvasMode.Screen && value == CanvasMode.World)
                Place(CanvasMode.Camera);
            _mode = value;
            Place(value);
        }
    }

    /// <summary>The camera whose view a canvas in camera mode fills; the main one when none is named.</summary>
    public Camera? Camera
    {
        get => _camera is { IsAwake: true } or { IsCreated: false } ? _camera : Camera.Main;
        set
        {
            _camera = value;
            Place(_mode);
        }
    }

    /// <summary>Whether touches reach the elements of this canvas.</summary>
    public bool IsTouchable { get; set; } = true;

    public SortingLayer SortingLayer
    {
        get => _sortingLayer ?? Above?.SortingLayer ?? default;
        set => _sortingLayer = value;
    }

    public int Order
    {
        get => _order ?? Above?.Order ?? 0;
        set => _order = value;
    }

    /// <summary>The topmost canvas above this one, or this one itself: its mode counts for all below.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var x = Object.Parent; x != null; x = x.Parent)
                root = x.Get<Canvas>() ?? root;
            return root;
        }
    }

    /// <summary>Where a point of this canvas' world is on the screen.</summary>
    public Vector2 ToScreen(Vector2 world) => Vector2.Transform(world, ViewMatrix);

    /// <summary>The point of this canvas' world below a point of the screen.</summary>
    public Vector2 FromScreen(Vector2 screen) => Matrix3x2.Invert(ViewMatrix, out var back) ? Vector2.Transform(screen, back) : Vector2.Zero;

    internal bool IsSortedApart => _sortingLayer != null || _order != null || Above == null;

    internal static Canvas? SortedAbove(SceneObject x)
    {
        for (var at = x; at != null; at = at.Parent)
            if (at.Get<Canvas>() is { IsSortedApart: true } canvas)
                return canvas;
        return null;
    }

    /// <summary>From the world of this canvas to the screen.</summary>
    internal Matrix3x2 ViewMatrix => Root is { Mode: CanvasMode.Screen } ? Matrix3x2.Identity : Root.Camera?.ToScreenMatrix ?? Matrix3x2.Identity;

    /// <summary>Whether a camera draws it, or none because it lies over all of them.</summary>
    internal bool IsSeenBy(Camera? camera) => _mode switch
    {
        CanvasMode.Screen => camera == null,
        CanvasMode.Camera => camera == Camera,
        // In the world, one with a camera of its own is seen by that one only.
        _ => camera != null && (_camera == null || _camera == camera),
    };

    /// <summary>After a change of the cameras: brings the canvases that fill the view of one back in front of it.</summary>
    internal static void FollowCameras()
    {
        foreach (var canvas in Live)
            if (canvas._mode == CanvasMode.Camera)
                canvas.Place(CanvasMode.Camera);
    }

    internal static void Reset() => Live.Clear();

    protected override void OnCreated() => Place(_mode);

    protected override void OnEnabled()
    {
        Live.Add(this);
        Place(_mode);
    }

    protected override void OnDisabled() => Live.Remove(this);

    /// <summary>Brings the topmost canvas to where a mode wants it. One that is still being built may yet come below another.</summary>
    private void Place(CanvasMode mode)
    {
        if (!IsCreated || mode == CanvasMode.World || Above != null)
            return;
        if (Object.Rectangle is { } rectangle)
            rectangle.Size = Screen.Size;
        if (mode == CanvasMode.Screen || Camera is not { } camera)
        {
            Object.WorldPosition = Screen.Size / 2;
            Object.WorldAngle = 0;
            Object.WorldScale = Vector2.One;
        }
        else
        {
            Object.WorldPosition = camera.Object.WorldPosition;
            Object.WorldAngle = camera.Object.WorldAngle;
            Object.WorldScale = new Vector2(camera.Size * 2 / Screen.Height);
        }
    }

    private Canvas? Above => Object.Parent?.Above<Canvas>();
}
