/*
 * Checks how long cues count as playing when no mixer is set up and only frames move time on.
 * Tests start cues of the small sheet through one CuePlayer, run frames of 1/30 s and ask
 * IsPlaying or Time shortly before and after the expected end. Category settings are changed on
 * the way to see what they do to a sound.
 */
namespace Orvel.Engine.Tests;

/// <summary>Without a device, game time alone tells what sounds.</summary>
public sealed class PlaybackTests : EngineTest
{
    private readonly SheetFile _cues = new();
    private readonly CuePlayer _player = new();

    [Fact]
    public void A_cue_plays_for_its_length_and_a_loop_until_it_is_stopped()
    {
        var (tone, loop) = (_player.Play(_cues["tone"]), _player.Play(_cues["loop"]));
        // The tone lasts 1 s, or 30 frames: it still plays after 29 and is over after 31.
        Frames(29);
        Assert.True(tone.IsPlaying);
        Frames(2);
        Assert.False(tone.IsPlaying);
        Frames(1000);
        // A loop has no end, which Length gives as -1.
        Assert.Equal(-1, _cues["loop"].Length);
        Assert.True(loop.IsPlaying);
        // Fading for 0.5 s takes 15 frames, so the loop still plays after 10 and is over after 16.
        loop.Stop(0.5f);
        Frames(10);
        Assert.True(loop.IsPlaying);
        Frames(6);
        Assert.False(loop.IsPlaying);
    }

    [Fact]
    public void A_pause_of_the_category_holds_its_sounds()
    {
        var tone = _player.Play(_cues["tone"]);
        Frames(15);
        _cues["tone"].Category.IsPaused = true;
        Frames(100);
        Assert.Equal(0.5f, tone.Time, 0.001f);
        _cues["tone"].Category.IsPaused = false;
        // The 100 paused frames do not count: 15 + 14 makes 29, and two more pass the end.
        Frames(14);
        Assert.True(tone.IsPlaying);
        Frames(2);
        Assert.False(tone.IsPlaying);
    }

    [Fact]
    public void Speed_and_pitch_shorten_a_cue()
    {
        _cues["tone"].Category.Speed = 2;
        var fast = _player.Play(_cues["tone"]);
        // The first cue keeps the speed it was started with. A pitch of 1200 is an octave up and
        // also doubles the pace, so both last 15 frames.
        _cues["tone"].Category.Speed = 1;
        var high = _player.Play(_cues["tone"], pitch: 1200);
        Frames(14);
        Assert.True(fast.IsPlaying && high.IsPlaying);
        Frames(2);
        Assert.False(fast.IsPlaying || high.IsPlaying);
    }

    [Fact]
    public void A_player_with_a_fader_plays_one_cue_at_a_time()
    {
        // The old cue fades for 30 frames while the new one starts half a second late: after 20
        // frames its time is 0.667 - 0.5 = 0.167.
        _player.Fader = new Fader { OutTime = 1, InOffset = 0.5f };
        var before = _player.Play(_cues["loop"]);
        var after = _player.Play(_cues["song"]);
        Frames(20);
        Assert.True(before.IsPlaying);
        Assert.Equal(20f / 30 - 0.5f, after.Time, 0.001f);
        Frames(11);
        Assert.False(before.IsPlaying);
        Assert.True(after.IsPlaying);
    }
}
