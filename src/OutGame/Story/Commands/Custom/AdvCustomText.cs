using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The same where the names have been shown before.</summary>
internal sealed class AdvCustomText(StoryRow row) : TextCommand(row)
{
    protected override void ShowNames(StoryEngine engine, string name)
    {
    }
}
