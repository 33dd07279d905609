namespace Orvel.Engine;

/// <summary>
/// What a figure is made of: bones, slots for its parts, skins that fill them, and the folders with its motions. It is
/// measured in pixels of the drawings from the figure's origin, y up.
/// </summary>
public sealed class Skeleton
{
    /// <summary>Fills the slots for which another skin has nothing.</summary>
    public const string DefaultSkin = "default";

    private readonly Dictionary<string, SkeletonMotion?> _motions = [];

    public required string Name { get; init; }

    /// <summary>Each behind the one that carries it.</summary>
    public required Bone[] Bones { get; init; }

    /// <summary>From the back to the front.</summary>
    public required Slot[] Slots { get; init; }

    /// <summary>The default one first.</summary>
    public required Skin[] Skins { get; init; }

    /// <summary>Where its motions lie: the first folder that has one of a name wins.</summary>
    public required string[] MotionFolders { get; init; }

    public IEnumerable<string> MotionNames => MotionFolders
        .SelectMany(static folder => Resources.MotionNames.Where(x => x.LastIndexOf('/') == folder.Length && x.StartsWith(folder, StringComparison.Ordinal)))
        .Select(static x => x[(x.LastIndexOf('/') + 1)..]).Distinct();

    /// <summary>The skeleton of this path, read at once where it is not known yet; screens that may wait use <see cref="Resources"/>.</summary>
    public static Skeleton Load(string path) =>
        Resources.FindSkeleton(path) ?? throw new ResourceException(path, ResourceFault.Missing, $"There is no skeleton '{path}'.");

    public bool HasMotion(string name) => FindMotion(name) != null;

    /// <summary>The skin of this name; the default one where there is no such skin.</summary>
    public Skin FindSkin(string name) => Array.Find(Skins, x => x.Name == name) ?? Skins[0];

    /// <summary>−1 where there is no such bone.</summary>
    public int FindBone(string name) => Array.FindIndex(Bones, x => x.Name == name);

    /// <summary>−1 where there is no such slot.</summary>
    public int FindSlot(string name) => Array.FindIndex(Slots, x => x.Name == name);

    /// <summary>Completes when all parts can be drawn.</summary>
    public Task LoadPages() => Task.WhenAll(Pages.Select(static x => x.Load()));

    public override string ToString() => Name;

    internal IEnumerable<SpritePage> Pages =>
        Skins.SelectMany(static x => x.Attachments).SelectMany(static x => x).SelectMany(static x => x.Parts).Select(static x => x.Sprite.Page).Distinct();

    /// <summary>All that motions can name.</summary>
    internal IEnumerable<string> PartNames => [SkeletonMotion.Loose, .. Bones.Select(static x => x.Name), .. Slots.Select(static x => x.Name)];

    internal SkeletonMotion? FindMotion(string name)
    {
        if (_motions.TryGetValue(name, out var known))
            return known;
        foreach (var folder in MotionFolders)
            if (Resources.FindMotion($"{folder}/{name}") is { } clip)
                return _motions[name] = new SkeletonMotion(name, clip, this);
        return _motions[name] = null;
    }
}
