using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Packs one kind of content. Two builds in one clone do it one after the other, or they would empty each other's folders.</summary>
internal static class Packing
{
    /// <summary>Tells the build by its time when the kind was packed.</summary>
    private const string Mark = ".packed";

    private const int MillisecondsBetweenTries = 100;

    /// <summary>Answers the faults, each with its place.</summary>
    public static IReadOnlyCollection<string> Run(string kind, string content, string target)
    {
        using var turn = AwaitTurn(target);
        var faults = Pack(kind, content, target);
        if (faults.Count == 0)
            File.WriteAllText(Path.Combine(target, kind, Mark), $"{DateTime.Now:O}");
        return faults;
    }

    private static IReadOnlyCollection<string> Pack(string kind, string content, string target)
    {
        var folder = Path.Combine(target, kind);
        switch (kind)
        {
            case "art":
                ArtPacker.Pack(content, folder);
                return [];
            case "masters":
                var faults = MasterPacker.Pack(content, folder, SpriteStore.Open(Path.Combine(target, "art")));
                if (faults.Count == 0)
                    PagePacker.Pack(content, Path.Combine(target, "pages"));
                return faults;
            case "skeletons":
                return SkeletonPacker.Pack(content, target);
            case "sounds":
                return SoundPacker.Pack(content, folder);
            case "stories":
                return StoryPacker.Pack(content, folder);
            default:
                return TextPacker.Pack(content, Path.Combine(target, "masters"), folder);
        }
    }

    private static FolderLock AwaitTurn(string target)
    {
        FolderLock? turn;
        while ((turn = FolderLock.Take(target)) == null)
            Thread.Sleep(MillisecondsBetweenTries);
        return turn;
    }
}
