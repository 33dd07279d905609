/*
 * Times the loading of a sheet of effects and the rendering of its short cues, then plays music
 * with effects in real time and sets the processor time against the clock. Play runs Mix twice
 * with the same mixer and player, and only the second run counts.
 */
using System.Diagnostics;
using Orvel.Engine;

namespace Orvel.Benchmarks;

/// <summary>What sound costs at the start, at the first moment of an effect, and all the time.</summary>
internal sealed class SoundBenchmark : IBenchmark
{
    private const int EffectsAtOnce = 10, FramesAtATime = 512;
    private const double Seconds = 4;

    public string Name => "sound";

    public IEnumerable<Measurement> Run()
    {
        CueSheet? effects = null;
        yield return Measurement.Time("load the effects of screens and battles", 150, () => effects = Read("se_builtin"));
        var cues = effects!.Cues.Where(static cue => cue.Length is > 0 and < 1.5f).ToList();
        yield return Measurement.Time("render the first effect", 60, () => cues[0].Begin(1).Wait());
        var rest = Measurement.Time("render an effect", 15, () => cues.ForEach(static cue => cue.Begin(1).Wait()));
        // The loop goes over the first cue again, but the sum is shared among the others only, so
        // that cue is taken to cost nothing the second time.
        yield return rest with { Value = rest.Value / (cues.Count - 1) };
        var music = Read("bgm_in_raid_fever").Cues.First();
        yield return new Measurement($"play music and {EffectsAtOnce} effects at once", 100 * Play(music, cues), "%", 6);
    }

    private static CueSheet Read(string name) => CueSheet.Read(Path.Combine("artifacts", "content", "sounds", name + ".acb"));

    /// <summary>Mixes as a device asks for it, and answers the share of a core that it takes once the code is warm.</summary>
    private static double Play(Cue music, List<Cue> effects)
    {
        var mixer = Mixer.Current = new Mixer();
        var player = new CuePlayer();
        var song = player.Play(music);
        Mix(mixer, player, effects);
        // The processor time is that of the whole process: 0.2 s of work in 4 s gives 0.05, which
        // Run reports as 5 %.
        var (begun, work) = (Stopwatch.GetTimestamp(), Process.GetCurrentProcess().TotalProcessorTime);
        Mix(mixer, player, effects);
        var share = (Process.GetCurrentProcess().TotalProcessorTime - work) / Stopwatch.GetElapsedTime(begun);
        song.StopAtOnce();
        Mixer.Current = null;
        return share;
    }

    private static void Mix(Mixer mixer, CuePlayer player, List<Cue> effects)
    {
        var samples = new float[FramesAtATime * 2];
        var begun = Stopwatch.GetTimestamp();
        for (int mixed = 0, started = 0; mixed < Seconds * Sound.Rate; mixed += FramesAtATime)
        {
            // Starts effects by the sound mixed so far, ten for each second of it, and goes round
            // the list when it is used up.
            for (; started < EffectsAtOnce * mixed / Sound.Rate; started++)
                player.Play(effects[started % effects.Count]);
            mixer.Mix(samples);
            // Sleeps until the clock has caught up with the mixed sound, since mixing at full
            // speed would distort the share.
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, (double)mixed / Sound.Rate - Stopwatch.GetElapsedTime(begun).TotalSeconds)));
        }
    }
}
