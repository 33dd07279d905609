/*
 * Plays the cue named in the first argument in the music group and returns without waiting for it.
 */
using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Changes the music.</summary>
internal sealed class MusicCommand(StoryRow row) : StoryCommand(row)
{
    public override IEnumerator? Run(StoryEngine engine)
    {
        CueSoundManagerSystem.Instance.Play(CueSoundManagerSystem.BgmGroup, Row.Arg(1));
        return null;
    }
}
