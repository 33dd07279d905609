using System.Numerics;

namespace Orvel.Engine;

/// <summary>Finds what the files name: other objects of the same prefab, sprites, clips, prefabs and data.</summary>
internal sealed class References(SceneObject? root)
{
    /// <summary>The object whose fields are being filled.</summary>
    public SceneObject? Owner { get; set; }

    /// <summary>How long a pixel of the drawings is in the owner's space.</summary>
    public float Unit => Owner?.DrawingUnit ?? 1;

    public Vector2 FromDrawing(Vector2 point) => new(point.X * Unit, -point.Y * Unit);

    /// <summary>A thing of this type by the next words; none where the type is nothing that is referred to.</summary>
    public object? Find(Type type, Cursor words)
    {
        if (type == typeof(SceneObject) || type == typeof(Rectangle) || type.IsAssignableTo(typeof(Component)) || type.IsInterface)
            return FindInTree(type, words);
        if (type == typeof(Prefab))
            return FindPrefab(words);
        if (words.Is(TokenKind.Open) || !Resources.CanFind(type))
            return null;
        var word = words.Peek;
        var path = words.Word($"the name of a {type.Name}");
        return Resources.Find(type, path) ?? throw words.Line.Fail(word, $"There is no {type.Name} '{path}'.{Nearest.Advice(path, Resources.Names(type))}");
    }

    private static Prefab FindPrefab(Cursor words)
    {
        var word = words.Peek;
        var path = words.Word("the path of a prefab");
        return Resources.FindPrefab(path) ?? throw words.Line.Fail(word, $"There is no prefab '{path}'.{Nearest.Advice(path, Resources.Names(typeof(Prefab)))}");
    }

    /// <summary>An object of this file by its name or path, the nearest first; behind the word "prefab" the original of another file.</summary>
    private object FindInTree(Type type, Cursor words)
    {
        var isPrefab = words.Take("prefab");
        var word = words.Peek;
        SceneObject found;
        if (isPrefab)
            found = FindPrefab(words).Original;
        else
        {
            var path = words.Word("the name of an object, or 'prefab' and a path");
            found = FindObject(path) ?? throw words.Line.Fail(word,
                $"There is no object '{path}' in this prefab.{Nearest.Advice(path, root == null ? [] : root.WithAllBelow().Select(static x => x.Name))}");
        }
        return PartOf(found, type) ?? throw words.Line.Fail(word, $"'{found.Name}' has no {type.Name}.");
    }

    public static object? PartOf(SceneObject x, Type type)
    {
        if (type == typeof(SceneObject))
            return x;
        if (type == typeof(Rectangle))
            return x.Rectangle;
        foreach (var component in x.Components)
            if (type.IsInstanceOfType(component))
                return component;
        return null;
    }

    /// <summary>The object itself, or the first component of this type on it or below.</summary>
    public static object? PartBelow(SceneObject x, Type type) =>
        x.WithAllBelow().Select(at => PartOf(at, type)).FirstOrDefault(static part => part != null);

    private SceneObject? FindObject(string path)
    {
        if (path == "self")
            return Owner;
        if (path == "root")
            return root;
        for (var at = Owner; at != null; at = at == root ? null : at.Parent)
        {
            if (at.Name == path)
                return at;
            if ((at.Child(path) ?? at.Somewhere(path)) is { } found)
                return found;
        }
        return null;
    }
}
