using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets what is said come slower or faster; without a factor as usual.</summary>
internal sealed class MessageSpeedCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        if (Row.Arg(1) == "")
            engine.ResetMessageSpeed();
        else
            engine.ChangeMessageSpeed(engine.MessageSpeed * Number(1, 1));
        return null;
    }
}
