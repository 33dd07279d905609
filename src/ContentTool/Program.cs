/*
 * Entry point of the command line: picks a command by its words and number of arguments, runs it
 * and ends with an exit code. Commands that collect faults return them to Report, which prints
 * them to the error stream. Exceptions end up there too, so a failure caught here gives 1 and
 * success gives 0.
 */
using System.Text;
using Orvel.ContentTool;
using Orvel.Engine;

const string Usage = """
    usage:
      ContentTool KIND CONTENT TARGET          packs one kind of content: art, masters, skeletons, sounds, stories or texts
      ContentTool check TARGET PROGRAM.dll     reads all prefabs as the program will
      ContentTool sheet TARGET ATLAS FILE.png  draws all sprites of a packed atlas with their names
      ContentTool motion TARGET FIGURE[,FIGURE] MOTION[,MOTION] FILE.png
                                               draws motions picture by picture; "all" for all that a figure has
      ContentTool listen CONTENT SOUND FILE.wav
                                               records a score, an effect or a line such as 10100100_3000, and measures it
    """;

Console.OutputEncoding = Encoding.UTF8; // Windows would make question marks of Japanese.
try
{
    // The patterns fix the number of arguments as well, so a known command with one too few falls
    // through to the usage text and exit code 1.
    switch (args)
    {
        // The kinds must be listed here, because Packing treats a kind it does not know as texts.
        case ["art" or "masters" or "skeletons" or "sounds" or "stories" or "texts", var content, var target]:
            return Report(Packing.Run(args[0], content, target));
        case ["check", var target, var program]:
            return Report(TextChecker.Check(target, program));
        case ["sheet", var target, var atlas, var file]:
            ContactSheet.Draw(Path.Combine(target, "art"), atlas, file);
            return 0;
        case ["motion", var target, var figures, var motions, var file]:
            MotionStrip.Draw(target, figures, motions, file);
            return 0;
        case ["listen", var content, var sound, var file]:
            Console.WriteLine(Recording.Write(content, sound, file));
            return 0;
        default:
            return Report([Usage]);
    }
}
catch (Exception fault) when (fault is ContentException or NotationException)
{
    // These messages are printed as they stand, without the prefix that the next handler adds.
    return Report([fault.Message]);
}
catch (Exception fault)
{
    // The build passes on only lines that name an error. What is wrong with a file or the disk is no riddle, also where several threads pack.
    var cause = (fault as AggregateException)?.InnerException ?? fault;
    // Of several faults from threads only the first inner one is reported. Other exceptions keep
    // their stack trace, joined into one line so that the build does not drop the part after the
    // first line break.
    return Report([$"ContentTool : error : {(cause is InvalidDataException or IOException ? cause.Message : fault.ToString().ReplaceLineEndings(" "))}"]);
}

static int Report(IReadOnlyCollection<string> faults)
{
    foreach (var fault in faults)
        Console.Error.WriteLine(fault);
    // Any number of faults gives 1, so three faults and one end alike; an empty list prints
    // nothing and gives 0.
    return Math.Min(1, faults.Count);
}
