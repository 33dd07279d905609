namespace Orvel.Engine;

/// <summary>An object of the file with the lines that fill its fields.</summary>
internal sealed class PrefabPiece(SceneObject target, ElementKind kind)
{
    public SceneObject Object { get; } = target;

    public ElementKind Kind { get; } = kind;

    public PlaceReader Place { get; } = new(target);

    /// <summary>The component that the words right behind the object are about.</summary>
    public Component? Scope { get; set; }

    /// <summary>Comes from another prefab: names of objects below it may begin a line.</summary>
    public bool IsIncluded { get; init; }

    public bool StretchesByItself { get; init; }

    public List<(Cursor Words, Component? Scope)> Settings { get; } = [];

    /// <summary>Sizes of parents may follow from those of their children, which are therefore settled first.</summary>
    public void Settle() => Place.Apply(StretchesByItself, Settings[0].Words.Line);

    public void Add(Cursor words, Component? scope) => Settings.Add((words, scope));
}
