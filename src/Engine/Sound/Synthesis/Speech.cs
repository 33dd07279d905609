namespace Orvel.Engine;

/// <summary>
/// Speaks short words of an invented language. Four tables say who speaks and in which mood; what comes out is a patch in
/// which every syllable has three bands of a voice and a puff of breath.
/// </summary>
internal sealed class Speech
{
    public const string SoundTable = "sounds.txt", MoodTable = "moods.txt", SpeakerTable = "speakers.txt", LineTable = "lines.txt";

    private const float Loudness = -17, Room = 0.04f;

    /// <summary>The ids of lines of one kind lie so far apart.</summary>
    private const int VoiceStep = 10;

    private readonly Dictionary<string, float[]> _vowels = [];
    private readonly Dictionary<string, SpeechConsonant> _consonants = [];
    private readonly Dictionary<string, SpeechMood> _moods = [];
    private readonly Dictionary<int, Speaker> _speakers = [];
    private readonly SortedDictionary<int, SpeechMood> _lines = [];

    /// <summary>Reads the four tables.</summary>
    /// <param name="textOf">The text of a table by its path.</param>
    /// <exception cref="NotationException">A table cannot be understood.</exception>
    public Speech(Func<string, string> textOf, string folder = "")
    {
        Read(SoundTable, ReadSound);
        Read(MoodTable, row => _moods[row[0]] = ReadMood(row));
        Read(SpeakerTable, row => _speakers[(int)SoundRow.ToNumber(row[0])] = ReadSpeaker(row));
        Read(LineTable, ReadLines);

        void Read(string table, Action<SoundRow> read)
        {
            var file = Path.Combine(folder, table);
            SoundRow.ReadAll(file, textOf(file), read);
        }
    }

    /// <summary>The ids of the characters who can speak.</summary>
    public IEnumerable<int> Speakers => _speakers.Keys;

    /// <summary>The ids of the lines that each of them can say.</summary>
    public IEnumerable<int> Lines => _lines.Keys;

    /// <summary>The line that belongs to a character id and a voice id. The same ids always give the same sound.</summary>
    public Patch Say(int character, int voice)
    {
        var (speaker, mood) = (_speakers[character], _lines[voice]);
        var word = mood.Words[(voice / VoiceStep + character / 100) % mood.Words.Length].Replace(SpeechMood.OwnName, speaker.Name, StringComparison.Ordinal);
        var (start, layers, syllables) = (0f, new List<PatchLayer>(), word.Split('.'));
        for (var i = 0; i < syllables.Length; i++)
        {
            var seconds = mood.SyllableSeconds / speaker.Speed * (i == syllables.Length - 1 ? 1.5f : 1);
            var (before, now) = (mood.MelodyAt(i - 0.5f, syllables.Length), mood.MelodyAt(i, syllables.Length));
            layers.AddRange(Syllable(syllables[i], speaker, start, seconds, speaker.Pitch + now * speaker.Liveliness, (before - now) * speaker.Liveliness));
            start += seconds;
        }
        return new Patch(word, [.. layers], Loudness, Room);
    }

    private void ReadSound(SoundRow row)
    {
        var values = row.Numbers(2);
        if (row[0] == "vowel" && values is [_, _, _])
            _vowels[row[1]] = values;
        else if (row[0] == "consonant" && values is [_, _, _, var glide, var delay, var band, var volume, var seconds])
            _consonants[row[1]] = new SpeechConsonant(values[..3], glide, delay, band, volume, seconds);
        else
            throw new FormatException("Here should stand a vowel with 3 numbers or a consonant with 8.");
    }

    private SpeechMood ReadMood(SoundRow row)
    {
        foreach (var word in row.From(3))
            CheckWord(word);
        return new SpeechMood(SoundRow.ToNumber(row[1]), SoundRow.ToNumbers(row[2].Split('/')), [.. row.From(3)]);
    }

    private Speaker ReadSpeaker(SoundRow row) => row.Numbers(3) is [var size, var liveliness, var speed, var breath]
        ? new Speaker(CheckWord(row[1]), Pitch.Parse(row[2]), size, liveliness, speed, breath)
        : throw new FormatException("A speaker has a name, a pitch and 4 numbers.");

    /// <exception cref="FormatException">The word has a syllable that nobody can say.</exception>
    private string CheckWord(string word)
    {
        foreach (var syllable in word.Split('.').Where(static syllable => syllable != SpeechMood.OwnName))
            _ = (VowelOf(syllable), ConsonantOf(syllable));
        return word;
    }

    private float[] VowelOf(string syllable) => SoundRow.Find(_vowels, syllable[^1..], "vowel");

    private SpeechConsonant ConsonantOf(string syllable) =>
        syllable.Length > 1 ? SoundRow.Find(_consonants, syllable[..1], "consonant") : SpeechConsonant.None(VowelOf(syllable));

    private void ReadLines(SoundRow row)
    {
        var mood = SoundRow.Find(_moods, row[2], "mood");
        for (var voice = (int)SoundRow.ToNumber(row[0]); voice <= (int)SoundRow.ToNumber(row[1]); voice += VoiceStep)
            if (!_lines.TryAdd(voice, mood))
                throw new FormatException($"The line {voice} has a mood already.");
    }

    private IEnumerable<PatchLayer> Syllable(string text, Speaker speaker, float start, float seconds, float pitch, float from)
    {
        var (vowel, consonant) = (VowelOf(text), ConsonantOf(text));
        var voice = new PatchLayer
        {
            Waveform = Waveform.Saw,
            Note = pitch,
            Start = start + consonant.Delay,
            Length = Math.Max(0.04f, seconds * 0.8f - consonant.Delay),
            Envelope = new Envelope(0.015f, seconds * 2, 0.6f, 0.07f),
            Slide = new Sweep(0, from, seconds * 0.7f),
            Vibrato = new Vibrato(5.5f, 0.25f, 0.15f),
            Filter = ToneFilter.Band,
        };
        // The filter follows the pitch half-way, which a mouth does not: this takes it back.
        var scale = 1 / speaker.Size / float.Exp2((pitch - Pitch.Middle) / 24);
        for (var band = 0; band < vowel.Length; band++)
            yield return voice with
            {
                Cutoff = new Sweep(vowel[band] * scale, consonant.Bands[band] * scale, consonant.Glide * 2),
                Resonance = 0.93f + 0.015f * band,
                Gain = Sound.FromDecibels(-2 * band),
            };
        yield return voice with { Waveform = Waveform.Triangle, Filter = ToneFilter.None, Gain = 0.1f };
        var breath = voice with { Source = ToneSource.Noise, Vibrato = default };
        yield return breath with { Cutoff = Still(vowel[1] / speaker.Size), Resonance = 0.5f, Gain = Sound.FromDecibels(speaker.Breath + 6) };
        yield return breath with
        {
            Start = start,
            Length = consonant.BreathSeconds,
            Envelope = new Envelope(0.004f, 0.1f, 0.7f, 0.03f),
            Cutoff = Still(consonant.BreathBand / speaker.Size),
            Resonance = 0.3f,
            Gain = Sound.FromDecibels(consonant.BreathVolume),
        };
    }

    private static Sweep Still(float value) => new(value, value, 0);
}
