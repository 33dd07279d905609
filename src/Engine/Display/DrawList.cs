using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>
/// All drawables of the scene with their places, masks and groups, in the order in which they are drawn. Walking the tree
/// costs a few microseconds a hundred objects, so it is done anew for each picture.
/// </summary>
internal sealed class DrawList
{
    private const int NoMask = -1;

    private readonly List<DrawItem> _items = [];
    private readonly List<DrawRun> _runs = [];
    private readonly List<DrawMask> _masks = [];
    private float _share;

    /// <summary>Drawables that lie next to each other both in the tree and in the picture, from the back to the front.</summary>
    public ReadOnlySpan<DrawRun> Runs => CollectionsMarshal.AsSpan(_runs);

    public ReadOnlySpan<DrawItem> ItemsOf(in DrawRun run) => CollectionsMarshal.AsSpan(_items).Slice(run.First, run.Count);

    public ref readonly DrawMask Mask(int index) => ref CollectionsMarshal.AsSpan(_masks)[index];

    /// <param name="share">Where the picture stands between the last logic frame and the present one.</param>
    public void Collect(float share)
    {
        _items.Clear();
        _runs.Clear();
        _masks.Clear();
        _share = share;
        foreach (var root in Scenes.Roots)
            Visit(root, new Surroundings(Matrix3x2.Identity));
        var runs = CollectionsMarshal.AsSpan(_runs);
        for (var i = 0; i < runs.Length; i++)
            runs[i].Place = i;
        runs.Sort(static (a, b) => a.CompareTo(b));
    }

    private void Visit(SceneObject x, in Surroundings around)
    {
        if (!x.IsOn)
            return;
        var carriedOn = PointerHold.CarriedOn(x);
        var placement = x.DrawnPlacement(carriedOn == null ? _share : 1);
        if (placement.Scale.X == 0 || placement.Scale.Y == 0)
            return;
        var here = around;
        here.Space = placement.Matrix * around.Space;
        here.Depth += x.Depth;
        here.Space.M31 += carriedOn ?? 0;
        var below = here;
        foreach (var component in x.ComponentSpan)
        {
            if (!component.IsAwake)
                continue;
            if (component is Canvas canvas)
                below = here = Enter(canvas, here);
            else if (component is IAlphaGroup group)
                below.Alpha = here.Alpha = here.Alpha * group.DrawnAlpha(_share);
        }
        foreach (var component in x.ComponentSpan)
        {
            if (!component.IsAwake)
                continue;
            if (component is Drawable drawable)
                Add(drawable, here);
            else if (component is RectangleMask or SpriteMask)
                below.Mask = AddMask(component, below);
        }
        foreach (var child in x.ChildSpan)
            Visit(child, below);
    }

    /// <summary>A canvas that fills its picture is measured from the middle of that picture, wherever its object stands.</summary>
    private static Surroundings Enter(Canvas canvas, Surroundings here)
    {
        if (here.Canvas == null)
        {
            here.Canvas = canvas;
            if (canvas.Mode != CanvasMode.World)
                here.Space = Matrix3x2.Identity;
        }
        if (canvas.IsSortedApart)
            here.Order = new DrawOrder(canvas.SortingLayer.Index, canvas.Order, here.Depth);
        return here;
    }

    private void Add(Drawable drawable, in Surroundings here)
    {
        var order = drawable.HasOwnOrder || here.Canvas == null
            ? new DrawOrder(drawable.SortingLayer.Index, drawable.Order, here.Depth)
            : here.Order;
        var runs = CollectionsMarshal.AsSpan(_runs);
        if (runs.Length == 0 || runs[^1].Order != order || runs[^1].Canvas != here.Canvas)
            _runs.Add(new DrawRun(order, here.Canvas, _items.Count) { Count = 1 });
        else
            runs[^1].Count++;
        _items.Add(new DrawItem(drawable, here.Space, here.Alpha, here.Mask));
    }

    private int AddMask(Component mask, in Surroundings here)
    {
        if (mask.Object.Rectangle is not { } rectangle)
            return here.Mask;
        _masks.Add(new DrawMask(here.Mask, here.Space, rectangle.Area, (mask as SpriteMask)?.Sprite));
        return _masks.Count - 1;
    }

    /// <summary>What an object inherits from those above it.</summary>
    private struct Surroundings(Matrix3x2 space)
    {
        public Matrix3x2 Space = space;
        public float Depth, Alpha = 1;
        public int Mask = NoMask;
        public Canvas? Canvas;
        public DrawOrder Order;
    }
}
