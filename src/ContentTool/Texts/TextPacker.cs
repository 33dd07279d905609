/*
 * Gathers the texts below prefabs and clips into one TextArchive and writes it only when no file
 * had a fault. Pack takes plain prefabs first, then the families that make prefabs from tables,
 * then clips, and each file runs within Guard, so one bad file does not hide the faults of the
 * next. The order matters: a family skips each name that the archive already holds, which is how a
 * prefab with its own file wins.
 */
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// Packs prefabs, data and clips into one archive. A clip is known by its name alone and by the further names that it lists;
/// all else by its path.
/// </summary>
public static class TextPacker
{
    /// <summary>Answers the faults, each with file and line.</summary>
    public static IReadOnlyList<string> Pack(string content, string masters, string target)
    {
        var faults = new List<string>();
        var archive = new TextArchive();
        // Lazy, so the sound names are gathered only once a token that looks like a sound turns
        // up.
        var sounds = new Lazy<HashSet<string>>(() => SoundNames.Of(content));
        var families = new List<string>();
        foreach (var file in FilesBelow(content, "prefabs"))
            if (PrefabFamily.IsFamily(file))
                families.Add(file);
            else
                Guard(faults, () => Add(archive, KeyOf(content, file), file, File.ReadAllText(file), sounds));
        var tables = families.Count > 0 ? new CsvFolder(Path.Combine(content, "masters")) : null;
        foreach (var file in families)
            Guard(faults, () => new PrefabFamily(KeyOf(content, file), file).AddTo(archive, masters, tables!, content));
        foreach (var file in FilesBelow(content, "clips"))
            Guard(faults, () => AddClip(archive, file, sounds));
        // One fault is enough to leave the target untouched. This also covers files that were
        // added before their fault was found.
        if (faults.Count > 0)
            return faults;
        Directory.CreateDirectory(target);
        archive.Write(Path.Combine(target, TextArchive.FileName), content);
        return faults;
    }

    /// <summary>
    /// Ordinal order makes archive and fault list come out alike on each machine; of two files with
    /// one key, the later is reported.
    /// </summary>
    private static IEnumerable<string> FilesBelow(string content, string folder) =>
        Directory.EnumerateFiles(Path.Combine(content, folder), "*.*", SearchOption.AllDirectories).Order(StringComparer.Ordinal);

    private static string KeyOf(string content, string file) => Folders.NameIn(Path.Combine(content, "prefabs"), file);

    private static void AddClip(TextArchive archive, string file, Lazy<HashSet<string>> sounds)
    {
        var (key, text) = (Path.GetFileName(file), File.ReadAllText(file));
        Add(archive, key, file, text, sounds);
        if (Path.GetExtension(file) != ".clip")
            return;
        // The result is dropped: the call is here so that a malformed clip becomes a fault of the
        // build.
        ClipReader.Read(key, file, text);
        // A clip that lists "run" is also found as "run.clip". Its own key is in the archive by
        // now, so it cannot list its own name either.
        foreach (var name in ClipReader.ReadNames(file, text))
            if (archive.Has($"{name}.clip"))
                throw new ContentException(file, 1, $"there is another clip called {name}");
            else
                archive.AddName($"{name}.clip", key);
    }

    private static void Add(TextArchive archive, string key, string file, string text, Lazy<HashSet<string>> sounds)
    {
        if (archive.Has(key))
            throw new ContentException(file, 1, $"there is another {key}");
        if (Path.GetExtension(file) != ".csv")
            foreach (var line in SourceReader.Read(file, text))
                CheckSounds(line, sounds);
        archive.Add(key, file, text);
    }

    private static void CheckSounds(SourceLine line, Lazy<HashSet<string>> sounds)
    {
        // Throws at the first unknown sound, a line before the lines below it, so a file reports
        // one such fault at a time.
        if (line.Tokens.FirstOrDefault(x => SoundNames.IsOne(x.Text) && !sounds.Value.Contains(x.Text)) is { } wrong)
            throw line.Fail(wrong, $"There is no sound '{wrong.Text}'.{Nearest.Advice(wrong.Text, sounds.Value)}");
        foreach (var below in line.Below)
            CheckSounds(below, sounds);
    }

    /// <summary>
    /// Only these two exceptions become faults; any other, such as a failed read, ends the packing.
    /// </summary>
    private static void Guard(List<string> faults, Action action)
    {
        try { action(); }
        catch (NotationException fault) { faults.Add(fault.Message); }
        catch (ContentException fault) { faults.Add(fault.Message); }
    }
}
