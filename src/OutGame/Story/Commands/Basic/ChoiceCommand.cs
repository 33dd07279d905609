using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>An answer that the player can give, and the label that it leads to. Rows of answers form one choice.</summary>
internal sealed class ChoiceCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        engine.Choices?.Add(Row.Text ?? "", Row.Arg(1));
        return engine.Next is ChoiceCommand ? null : engine.Choices?.Ask(engine);
    }
}
