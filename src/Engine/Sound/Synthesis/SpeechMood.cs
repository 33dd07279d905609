namespace Orvel.Engine;

/// <summary>A kind of line.</summary>
/// <param name="Melody">Semitones above the speaker's own pitch, spread over the word.</param>
/// <param name="Words">To choose from.</param>
internal sealed record SpeechMood(float SyllableSeconds, float[] Melody, string[] Words)
{
    /// <summary>Stands for the speaker's own name in a word.</summary>
    public const string OwnName = "*";

    /// <summary>The melody at a syllable, read between its points. A single syllable glides through all of it.</summary>
    public float MelodyAt(float syllable, int count)
    {
        var share = Math.Clamp(count == 1 ? 2 * syllable + 1 : syllable / (count - 1), 0, 1);
        var place = share * (Melody.Length - 1);
        return float.Lerp(Melody[(int)place], Melody[Math.Min((int)place + 1, Melody.Length - 1)], place - (int)place);
    }
}
