/*
 * Unpacks a zip of texts into memory and turns the rows of its list into the cues of a CueSheet.
 * Read fills the texts first, because the list, the scores and the lazy patch book and speech all
 * draw on them through TextOf. The patch book is built when the first score or patch row asks for
 * it, the speech at the first spoken line.
 */
using System.IO.Compression;

namespace Orvel.Engine;

/// <summary>
/// Reads a cue sheet: a zip of the texts that its sounds are made from, and of a list that gives each cue its category and
/// its sound.
/// </summary>
internal sealed class CueSheetReader
{
    public const string List = "cues.txt", ScoreExtension = ".score", PatchExtension = ".patch";

    private readonly string _file;
    private readonly Dictionary<string, string> _texts = [];
    private readonly Lazy<PatchBook> _patches;
    private readonly Lazy<Speech> _speech;

    public CueSheetReader(string file)
    {
        _file = file;
        _patches = new Lazy<PatchBook>(ReadPatches);
        _speech = new Lazy<Speech>(() => new Speech(TextOf));
    }

    public CueSheet Read()
    {
        // All texts are in memory before the archive closes, so whatever asks for one later does
        // not need the file.
        using (var archive = ZipFile.OpenRead(_file))
            foreach (var entry in archive.Entries)
            {
                using var text = new StreamReader(entry.Open());
                _texts[entry.FullName] = text.ReadToEnd();
            }
        var cues = new List<Cue>();
        SoundRow.ReadAll(_file, TextOf(List), row => cues.Add(new Cue(row[0], SoundCategory.Named(row[1]), SoundOf(row))));
        return new CueSheet(Path.GetFileNameWithoutExtension(_file), cues);
    }

    private CueSound SoundOf(SoundRow row) => row[2] switch
    {
        "score" => new MusicSound(ReadScore(row[3] + ScoreExtension)),
        "patch" => PatchSound(_patches.Value[row[3]]),
        "line" => LineSound(_speech.Value, (int)SoundRow.ToNumber(row[3]), (int)SoundRow.ToNumber(row[4])),
        _ => throw new FormatException($"'{row[2]}' is not a kind of sound."),
    };

    private static EffectSound PatchSound(Patch patch) => new(() => patch);

    /// <summary>
    /// The line is put together only when the sound's length or its first playing needs it, so a
    /// sheet with many lines does not build them all while it loads.
    /// </summary>
    private static EffectSound LineSound(Speech speech, int character, int voice) => new(() => speech.Say(character, voice));

    private Score ReadScore(string name) => ScoreReader.Read(name, TextOf(name), _patches.Value);

    private PatchBook ReadPatches()
    {
        // All patch files share one book, so a score can use a patch from any of them.
        var patches = new PatchBook();
        foreach (var (name, text) in _texts)
            if (Path.GetExtension(name) == PatchExtension)
                patches.Read(name, text);
        return patches;
    }

    private string TextOf(string name) => _texts.TryGetValue(name, out var text) ? text : throw new InvalidDataException($"'{_file}' has no {name}.");
}
