using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A command that changes something little by little. A tap brings it to its end.</summary>
internal abstract class StoryFadeCommand(StoryRow row) : StoryCommand(row)
{
    private Tween? _fade;

    public override void Skip(StoryEngine engine) => _fade?.Cancel();

    protected IEnumerator WaitFor(Tween fade)
    {
        _fade = fade;
        while (fade.IsRunning)
            yield return null;
    }
}
