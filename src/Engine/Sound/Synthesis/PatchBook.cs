namespace Orvel.Engine;

/// <summary>All patches by name. Later texts may use the patches of earlier ones as layers.</summary>
internal sealed class PatchBook
{
    private const float UsualLoudness = -20;

    private readonly Dictionary<string, Patch> _patches = [];

    public IEnumerable<Patch> Patches => _patches.Values;

    /// <exception cref="FormatException">There is no such patch.</exception>
    public Patch this[string name] => SoundRow.Find(_patches, name, "patch");

    /// <summary>Reads a name, then one indented line a layer, and so on.</summary>
    /// <exception cref="NotationException">The text cannot be understood.</exception>
    public void Read(string file, string text)
    {
        Patch? patch = null;
        SoundRow.ReadAll(file, text, row =>
        {
            if (!row.IsIndented && _patches.ContainsKey(row[0]))
                throw new FormatException($"There is another patch called '{row[0]}'.");
            patch = !row.IsIndented ? Head(row)
                : patch != null ? patch with { Layers = [.. patch.Layers, .. LayersOf(row)] }
                : throw new FormatException("A layer must stand below the name of its patch.");
            _patches[patch.Name] = patch;
        });
    }

    private static Patch Head(SoundRow row)
    {
        var (loudness, room) = (UsualLoudness, 0f);
        foreach (var (name, value) in row.From(1).Select(SoundRow.ToSetting))
        {
            switch (name)
            {
                case "loudness": loudness = SoundRow.ToNumber(value); break;
                case "room": room = SoundRow.ToNumber(value) / 100; break;
                default: throw new FormatException($"No setting of a patch is called '{name}'.");
            }
        }
        return new Patch(row[0], [], loudness, room);
    }

    /// <summary>The layers that a line stands for. A wide one is two that are a little out of tune, left and right.</summary>
    private IEnumerable<PatchLayer> LayersOf(SoundRow row)
    {
        var settings = row.From(1).ToLookup(static word => word.StartsWith("wide=", StringComparison.Ordinal));
        var wide = settings[true].Select(static word => SoundRow.ToNumber(SoundRow.ToSetting(word).Value) / 100).FirstOrDefault();
        foreach (var source in SourcesOf(row[0]))
        {
            var layer = settings[false].Aggregate(source, static (layer, setting) => layer.With(setting));
            if (wide == 0)
                yield return layer;
            else
                foreach (var side in (int[])[-1, 1])
                    yield return layer with { Tune = layer.Tune + side * wide, Pan = layer.Pan + side * 0.6f, Gain = layer.Gain * 0.7f };
        }
    }

    private PatchLayer[] SourcesOf(string word) => word switch
    {
        "sine" => [new PatchLayer()],
        "triangle" => [new PatchLayer { Waveform = Waveform.Triangle }],
        "saw" => [new PatchLayer { Waveform = Waveform.Saw }],
        "pulse" => [new PatchLayer { Source = ToneSource.Pulse, Waveform = Waveform.Saw }],
        "noise" => [new PatchLayer { Source = ToneSource.Noise }],
        "pluck" => [new PatchLayer { Source = ToneSource.Pluck }],
        _ when char.IsDigit(word[0]) => [new PatchLayer { Waveform = Waveform.FromHarmonics(SoundRow.ToNumbers(word.Split('/'))) }],
        _ => this[word].Layers,
    };
}
