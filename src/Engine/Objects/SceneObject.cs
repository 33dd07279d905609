using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>
/// A node of the scene's tree: a name, a place, an active flag and the components that make it do something.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _isOn = true;
    private Pose? _pose;

    /// <summary>Makes an empty object, at the top level where no parent is named.</summary>
    public SceneObject(string name, SceneObject? parent = null, bool withRectangle = false)
    {
        Name = name;
        Scene = parent?.Scene ?? Scenes.Active;
        IsShelved = parent is { IsShelved: true };
        Layer = parent?.Layer ?? default;
        MadeFrame = Clock.Frame;
        if (withRectangle)
            Rectangle = new Rectangle(this);
        Enter(parent, -1);
        IsInWorld = !Birth.IsOpen && !IsShelved;
        if (IsInWorld)
            parent?.TellChildrenChanged();
    }

    public string Name { get; set; }

    public ObjectLayer Layer { get; set; }

    /// <summary>Name of the scene that ends this object with it; empty for objects kept across scenes.</summary>
    public string Scene { get; internal set; }

    public SceneObject? Parent { get; private set; }

    public ChildList Children => new(_children);

    public ComponentList Components => new(_components);

    /// <summary>The layout of an object on a canvas; none for objects in the world.</summary>
    public Rectangle? Rectangle { get; }

    /// <summary>What it was made from; none for an object that belongs to a larger one, or was made by code.</summary>
    internal Prefab? Prefab { get; set; }

    /// <summary>What clips add to the object's own place, angle and scale.</summary>
    internal Pose Pose => _pose ??= new Pose(this);

    internal bool IsOnCanvas => Rectangle != null || Parent is { } parent && parent != Shelf.Top && parent.IsOnCanvas;

    /// <summary>How long a pixel of the drawings is in the object's own space.</summary>
    internal float DrawingUnit => IsOnCanvas ? 1 : 1 / Screen.UnitsInWorld;

    /// <summary>How long it is where the object is placed; a canvas that stands in the world has a measure of its own.</summary>
    internal float DrawingUnitAround => Parent is { } parent && parent != Shelf.Top ? parent.DrawingUnit : DrawingUnit;

    /// <summary>Belongs to the original of a prefab, which never comes to life.</summary>
    internal bool IsShelved { get; set; }

    /// <summary>False while a prefab or a copy still fills the object's fields.</summary>
    internal bool IsInWorld { get; set; }

    internal long MadeFrame { get; private set; }

    internal bool IsEnding { get; private set; }

    internal bool IsGone { get; set; }

    internal EndToken End { get; } = new();

    /// <summary>Cancelled when the object ends.</summary>
    public CancellationToken EndToken => End.Token;

    public override string ToString() => Path;

    /// <summary>All names from the top, for messages.</summary>
    public string Path => Parent == null ? Name : $"{Parent.Path}/{Name}";

    #pragma warning disable CA1721 // The pair reads well: is it on by itself, and does it count as active?
    /// <summary>The object's own switch.</summary>
    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value || IsEnding)
                return;
            _isOn = value;
            if (value)
                MadeFrame = Clock.Frame;
            if (IsInWorld && (Parent?.IsActive ?? true))
                Birth.Refresh(this);
        }
    }
    #pragma warning restore CA1721

    /// <summary>On, like all its parents.</summary>
    public bool IsActive
    {
        get
        {
            for (var x = this; x != null; x = x.Parent)
                if (!x._isOn || x.IsEnding)
                    return false;
            return true;
        }
    }

    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Attach(component);
        return component;
    }

    /// <summary>Adds a component that something else has made, for example a prefab.</summary>
    public void Attach(Component component)
    {
        component.Enter(this);
        _components.Add(component);
        if (IsInWorld && IsActive)
            Birth.Refresh(component);
    }

    /// <summary>Moves the object under another parent, or to the top level; its layout there stays, or on request its place in the world.</summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = false)
    {
        if (IsEnding || parent == Parent)
            return;
        for (var x = parent; x != null; x = x.Parent)
            if (x == this)
                throw new InvalidOperationException($"'{Path}' cannot hang below itself.");
        var world = keepWorldPlace ? WorldPlacement : default;
        var before = Parent;
        Leave();
        Enter(parent, -1);
        if (parent != null)
            Adopt(parent.Scene);
        Rectangle?.ParentResized();
        MarkMoved();
        if (keepWorldPlace)
            WorldPlacement = world;
        if (!IsInWorld)
            return;
        Birth.Refresh(this);
        before?.TellChildrenChanged();
        parent?.TellChildrenChanged();
    }

    /// <summary>Place among the parent's children; those behind are drawn over those before. A change of order is no change of children.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsEnding)
                return;
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>The object stays when the scene changes; it moves to the top level.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        Adopt("");
    }

    /// <summary>
    /// Ends the object and all below it: at once it is off and found by no search; its callbacks, and the ends of its
    /// routines and waits, come at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (IsEnding)
            return;
        var parent = Parent;
        Graveyard.Add(this, parent);
        MarkEnding();
        Birth.Refresh(this);
        Leave();
    }

    /// <summary>Ends the object after so many scaled seconds.</summary>
    public void Destroy(float after) => Delay.Call(Destroy, after, scaled: true, owner: this);

    /// <summary>Ends the object and all below it in silence.</summary>
    internal void Forget()
    {
        IsGone = true;
        foreach (var child in _children)
            child.Forget();
    }

    internal void RemoveComponent(Component component) => _components.Remove(component);

    internal void TellChildrenChanged()
    {
        if (IsGone)
            return;
        for (var i = 0; i < _components.Count; i++)
            _components[i].TellChildrenChanged();
    }

    internal Span<Component> ComponentSpan => CollectionsMarshal.AsSpan(_components);

    internal Span<SceneObject> ChildSpan => CollectionsMarshal.AsSpan(_children);

    private List<SceneObject> Siblings => Parent?._children ?? Scenes.RootList;

    private void MarkEnding()
    {
        IsEnding = true;
        foreach (var child in _children)
            child.MarkEnding();
    }

    private void Adopt(string scene)
    {
        Scene = scene;
        foreach (var child in _children)
            child.Adopt(scene);
    }

    private void Enter(SceneObject? parent, int index)
    {
        Parent = parent;
        var siblings = Siblings;
        siblings.Insert(index < 0 ? siblings.Count : index, this);
    }

    /// <summary>Its parent no longer knows it, though it still knows its parent.</summary>
    internal void Leave() => Siblings.Remove(this);
}
