/*
 * Loads the picture named in the first argument ahead of time and, when run, puts it behind the
 * stage.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Leads to another place.</summary>
internal sealed class BackgroundCommand(StoryRow row) : StoryCommand(row)
{
    public override Task Prepare(StoryEngine engine) => engine.LoadPicture(Row.Arg(1));

    public override IEnumerator? Run(StoryEngine engine)
    {
        // If either is missing, the present background stays.
        if (engine.Stage.Background is { } background && engine.FindPicture(Row.Arg(1)) is { } picture)
            background.Sprite = picture;
        return null;
    }
}
