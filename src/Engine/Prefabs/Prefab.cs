namespace Orvel.Engine;

/// <summary>A stored scene object with all below it, written as a text file. It is read once and made as often as wanted.</summary>
public sealed class Prefab
{
    internal Prefab(string path) => Path = path;

    /// <summary>Its key in the <see cref="Resources"/>: folder and name, without extension.</summary>
    public string Path { get; }

    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// The object that all made ones are like. It never comes to life; read fields, children and sizes from it,
    /// or give one of its components to <see cref="Copies"/>.
    /// </summary>
    public SceneObject Original => throw new NotImplementedException();

    /// <summary>The prefab of this path, read at once where it is not known yet; screens that may wait use <see cref="Resources"/>.</summary>
    public static Prefab Load(string path) => throw new NotImplementedException(path);

    /// <summary>Makes an object under a parent, or at the top level. It is called like the prefab, with "(Clone)".</summary>
    public SceneObject Make(SceneObject? parent = null) => throw new NotImplementedException();

    /// <summary>Makes an object and answers its first component of a type.</summary>
    public T Make<T>(SceneObject? parent = null) where T : class =>
        Make(parent).Below<T>(withInactive: true) ?? throw new InvalidOperationException($"The prefab '{Path}' has no {typeof(T).Name}.");

    public override string ToString() => Path;
}
