using Orvel.ContentTool;
using Orvel.Engine;

const string Usage = """
    usage:
      ContentTool KIND CONTENT TARGET          packs one kind of content: art, masters or texts
      ContentTool check TARGET PROGRAM.dll     reads all prefabs as the program will
      ContentTool sheet TARGET ATLAS FILE.png  draws all sprites of a packed atlas with their names
    """;

try
{
    switch (args)
    {
        case ["art", var content, var target]:
            ArtPacker.Pack(content, Path.Combine(target, "art"));
            return 0;
        case ["masters", var content, var target]:
            var faults = MasterPacker.Pack(content, Path.Combine(target, "masters"), SpriteStore.Open(Path.Combine(target, "art")));
            if (faults.Count == 0)
                PagePacker.Pack(content, Path.Combine(target, "pages"));
            return Report(faults);
        case ["texts", var content, var target]:
            return Report(TextPacker.Pack(content, Path.Combine(target, "masters"), Path.Combine(target, "texts")));
        case ["check", var target, var program]:
            return Report(TextChecker.Check(target, program));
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

static int Report(IReadOnlyCollection<string> faults)
{
    foreach (var fault in faults)
        Console.Error.WriteLine(fault);
    return Math.Min(1, faults.Count);
}
