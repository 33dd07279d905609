namespace Orvel.Engine;

/// <summary>How a syllable begins.</summary>
/// <param name="Bands">Where the three bands of the voice start, in Hz.</param>
/// <param name="Glide">Seconds until the vowel is reached.</param>
/// <param name="Delay">Seconds before the voice sets in.</param>
/// <param name="BreathBand">In Hz.</param>
/// <param name="BreathVolume">In decibels.</param>
internal sealed record SpeechConsonant(float[] Bands, float Glide, float Delay, float BreathBand, float BreathVolume, float BreathSeconds)
{
    /// <summary>A syllable that begins with its vowel.</summary>
    public static SpeechConsonant None(float[] vowel) => new(vowel, 0.01f, 0, 1500, -60, 0.01f);
}
