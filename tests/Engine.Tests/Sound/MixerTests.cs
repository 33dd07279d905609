/*
 * Checks the samples that a Mixer puts out for cues of a small sheet. Play starts a cue and waits
 * until it is rendered, and Mix takes the next stretch of sound and keeps its left side. Tests
 * look at peaks, steps between samples and zero crossings. The mixer is set as the static
 * Mixer.Current for the length of a test and taken away in Dispose.
 */
namespace Orvel.Engine.Tests;

public sealed class MixerTests : EngineTest, IDisposable
{
    /// <summary>
    /// Frames in a tenth of a second; a frame is one sample for each side.
    /// </summary>
    private const int Tenth = Sound.Rate / 10;

    private readonly SheetFile _cues = new();
    private readonly CuePlayer _player = new();
    private readonly Mixer _mixer = new();

    public MixerTests()
    {
        // Sounds are made on other threads. The test runner would wait for ever for a frame to hear of their end.
        SynchronizationContext.SetSynchronizationContext(null);
        Mixer.Current = _mixer;
    }

    [Fact]
    public void Nothing_clicks_when_a_sound_is_stopped_or_changes_its_volume()
    {
        var tone = Play("tone");
        var samples = new List<float>(Mix(Tenth));
        tone.Volume = 0.2f;
        samples.AddRange(Mix(Tenth));
        tone.StopAtOnce();
        samples.AddRange(Mix(Tenth));
        var steepest = samples.Zip(samples.Skip(1), static (one, next) => Math.Abs(next - one)).Max();
        Assert.InRange(samples.Max(), 0.05f, 1);
        // A sine of height A and 440 Hz changes by at most A * tau * 440 / Rate from one sample to
        // the next. A sudden change of volume would exceed that; the factor 1.2 leaves some room.
        Assert.True(steepest < samples.Max() * MathF.Tau * 440 / Sound.Rate * 1.2f, $"A step of {steepest} is no part of a tone of {samples.Max()}.");
        Assert.Equal(0, samples[^1]);
    }

    [Fact]
    public void Many_loud_sounds_stay_below_the_highest_level()
    {
        for (var i = 0; i < 40; i++)
            Play("tone");
        Assert.InRange(Mix(Tenth).Max(), 0.9f, 0.999f);
    }

    [Fact]
    public void A_faster_effect_keeps_its_pitch()
    {
        var normal = CrossingsIn(Mix("tone", 2 * Tenth));
        // Plays the first tone to its end, so that it does not sound into the second count.
        Mix(10 * Tenth);
        _cues["tone"].Category.Speed = 3;
        Assert.Equal(normal, CrossingsIn(Mix("tone", 2 * Tenth)), 4.0);
        // At three times the speed the tone of one second is over after a third, well within these
        // 0.6 s.
        Assert.Equal(0, Mix(4 * Tenth)[^1]);
    }

    [Fact]
    public void Music_is_made_ahead_and_goes_on_where_a_pause_has_held_it()
    {
        var song = _player.Play(_cues["loop"]);
        Assert.True(IsHeardSoon());
        _cues["loop"].Category.IsPaused = true;
        // Passes over the tenth in which the sound may still die away; the whole second after it
        // must be silent.
        Mix(Tenth);
        Assert.Equal(0, Mix(10 * Tenth).Max());
        _cues["loop"].Category.IsPaused = false;
        Assert.True(IsHeardSoon());
        song.Stop();
        Mix(Tenth);

        // Music is made on another thread, so this keeps mixing until something is heard, for 10 s
        // at most.
        bool IsHeardSoon() => SpinWait.SpinUntil(() => Mix(Tenth).Max() > 0.01f, 10_000);
    }

    void IDisposable.Dispose()
    {
        Mixer.Current = null;
        _cues.Dispose();
        // Calls the public Dispose of the base class, not this explicit one, so it does not call
        // itself.
        Dispose();
    }

    private static int CrossingsIn(float[] samples) => samples.Zip(samples.Skip(1)).Count(static pair => pair.First < 0 && pair.Second >= 0);

    private float[] Mix(string cue, int frames)
    {
        Play(cue);
        return Mix(frames);
    }

    /// <summary>Starts a cue and waits until it has been rendered.</summary>
    private CuePlayback Play(string cue)
    {
        var playback = _player.Play(_cues[cue]);
        // Blocks the thread, which is why the constructor removes the synchronization context.
        _cues[cue].Begin(_cues[cue].Speed).Wait();
        return playback;
    }

    /// <summary>The left side of what is heard next.</summary>
    private float[] Mix(int frames)
    {
        var samples = new float[frames * 2];
        _mixer.Mix(samples);
        return [.. samples.Where(static (_, index) => index % 2 == 0)];
    }
}
