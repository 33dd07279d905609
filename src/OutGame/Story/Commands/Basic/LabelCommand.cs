using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A place that can be jumped to.</summary>
internal sealed class LabelCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine) => null;
}
