/*
 * Counts the first argument down by the time of each frame, until nothing is left or Skip is
 * called.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A moment in which nothing is said.</summary>
internal sealed class WaitCommand(StoryRow row) : StoryCommand(row)
{
    private bool _isSkipped;

    public override IEnumerator Run(StoryEngine engine)
    {
        // Otherwise a skip in an earlier run would end this one at once.
        _isSkipped = false;
        for (var left = Number(1, 0); left > 0 && !_isSkipped; left -= Clock.FrameTime)
            yield return null;
    }

    public override void Skip(StoryEngine engine) => _isSkipped = true;
}
