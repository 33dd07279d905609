namespace Orvel.Engine;

/// <summary>Cues that are loaded and removed together.</summary>
public sealed class CueSheet
{
    private readonly Dictionary<string, Cue> _cues;

    internal CueSheet(string name, IEnumerable<Cue> cues) => (Name, _cues) = (name, cues.ToDictionary(static cue => cue.Name));

    public string Name { get; }

    /// <summary>In the order of the file.</summary>
    public IReadOnlyCollection<Cue> Cues => _cues.Values;

    /// <exception cref="IOException">There is no such file.</exception>
    /// <exception cref="InvalidDataException">The file is not a cue sheet.</exception>
    /// <exception cref="NotationException">A text in it cannot be understood.</exception>
    public static CueSheet Read(string file) => new CueSheetReader(file).Read();

    /// <summary>The same on another thread. Whoever asks in each frame whether it has ended need not await it.</summary>
    public static Task<CueSheet> Load(string file)
    {
        var work = OutsideWork.Begin();
        var loading = Task.Run(() => Read(file));
        loading.ConfigureAwait(false).GetAwaiter().OnCompleted(work.Dispose);
        return loading;
    }

    public Cue? Find(string cue) => _cues.GetValueOrDefault(cue);
}
