/*
 * Plays the cue named in the first argument in the group for effects, without waiting for its end.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Something can be heard.</summary>
internal sealed class SoundCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.SeGroup, Row.Arg(1));
        return null;
    }
}
