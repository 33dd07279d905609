using Orvel.ContentTool;
using Orvel.Engine;

const string Usage = """
    usage:
      ContentTool masters CONTENT TARGET       packs the master tables and the pages of the web view
      ContentTool art CONTENT TARGET           packs drawings and pictures
      ContentTool sheet TARGET ATLAS FILE.png  draws all sprites of a packed atlas with their names
    """;

try
{
    switch (args)
    {
        case ["masters", var content, var target]:
            return Report(PackMasters(content, target));
        case ["art", var content, var target]:
            ArtPacker.Pack(content, Path.Combine(target, "art"));
            return 0;
        case ["sheet", var target, var atlas, var file]:
            ContactSheet.Draw(Path.Combine(target, "art"), atlas, file);
            return 0;
        default:
            return Report([Usage]);
    }
}
catch (ContentException fault)
{
    return Report([fault.Message]);
}

static IReadOnlyList<string> PackMasters(string content, string target)
{
    var faults = MasterPacker.Pack(content, Path.Combine(target, "masters"), SpriteStore.Open(Path.Combine(target, "art")));
    if (faults.Count == 0)
        PagePacker.Pack(content, Path.Combine(target, "pages"));
    return faults;
}

static int Report(IReadOnlyList<string> faults)
{
    foreach (var fault in faults)
        Console.Error.WriteLine(fault);
    return faults.Count == 0 ? 0 : 1;
}
