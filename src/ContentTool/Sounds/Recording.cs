/*
 * Renders a single sound to a wave file and answers a line with its length, loudness and peak.
 * Write looks for a score of the name first; without one, FindPatch takes the name for a spoken
 * line or an effect. Both ways end in one array of floats with the two channels interleaved, which
 * WriteWave stores unchanged.
 */
using System.Text;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Writes a sound of content/sound to a file, for those who work on it, and measures it.</summary>
public static class Recording
{
    /// <summary>
    /// The header is 12 bytes for RIFF and WAVE, 8 + 18 for the format chunk and 8 to open the data
    /// chunk: 46. Format 3 means floating point samples.
    /// </summary>
    private const int HeaderSize = 46, FormatSize = 18, FloatFormat = 3, Channels = 2, BytesPerFrame = Channels * sizeof(float);
    private const float TailSeconds = 3;

    /// <param name="name">A score, a patch, or a line as character id and voice id: 10100100_3000.</param>
    /// <returns>Its length and how loud it is.</returns>
    public static string Write(string content, string name, string file)
    {
        var folder = Path.Combine(content, "sound");
        var score = Path.Combine(folder, "music", name + CueSheetReader.ScoreExtension);
        var samples = File.Exists(score) ? Play(score) : EffectMaker.Render(FindPatch(folder, name));
        WriteWave(file, samples);
        // A piece is measured as a whole, an effect or spoken line by its loudest moment.
        var loudness = File.Exists(score) ? Loudness.OfPiece(samples) : Loudness.OfLoudestMoment(samples);
        return FormattableString.Invariant($"{name}: {samples.Length / Channels / (float)Sound.Rate:F1} s, {loudness:F1} LUFS, highest sample {samples.Max(Math.Abs):F2}");
    }

    /// <summary>A looped piece ends with its first round.</summary>
    private static float[] Play(string file)
    {
        var instruments = Path.Combine(Path.GetDirectoryName(file)!, "instruments" + CueSheetReader.PatchExtension);
        var score = ScoreReader.Read(file, File.ReadAllText(file), PatchFiles.Read(instruments));
        var player = new ScorePlayer(score);
        // A piece of 10 s that does not loop is played for 13 s, so that its last notes can fade;
        // a looping one for 10 s. The cast drops a part of a block at the end, since the player
        // fills whole blocks.
        var blocks = (int)((score.Seconds + (score.Loops ? 0 : TailSeconds)) / Sound.BlockSeconds);
        var samples = new float[blocks * Sound.Block * Channels];
        for (var block = 0; block < blocks; block++)
            player.Next(samples.AsSpan(block * Sound.Block * Channels, Sound.Block * Channels));
        return samples;
    }

    private static Patch FindPatch(string folder, string name)
    {
        // Only two numbers around a single underscore mean a spoken line. "se_hit" has two parts
        // but no numbers, so it is looked up among the effects.
        if (name.Split('_') is [var character, var voice] && int.TryParse(character, out var speaker) && int.TryParse(voice, out var line))
            return new Speech(File.ReadAllText, Path.Combine(folder, "voices")).Say(speaker, line);
        try { return PatchFiles.Read(PatchFiles.OfEffects(folder))[name]; }
        catch (FormatException fault) { throw new InvalidDataException(fault.Message); }
    }

    private static void WriteWave(string file, float[] samples)
    {
        var size = samples.Length * sizeof(float);
        using var writer = new BinaryWriter(File.Create(file), Encoding.ASCII);
        writer.Write("RIFF"u8);
        // RIFF counts what follows this field, so the 8 bytes up to its end are taken off.
        writer.Write(HeaderSize - 8 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(FormatSize);
        writer.Write((short)FloatFormat);
        writer.Write((short)Channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * BytesPerFrame);
        writer.Write((short)BytesPerFrame);
        writer.Write((short)(8 * sizeof(float)));
        // Length of the format chunk's extension: none. These two bytes make the chunk 18 long
        // instead of 16.
        writer.Write((short)0);
        writer.Write("data"u8);
        writer.Write(size);
        foreach (var sample in samples)
            writer.Write(sample);
    }
}
