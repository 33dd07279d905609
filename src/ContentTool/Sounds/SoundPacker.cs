/*
 * Builds all cue sheets in a folder beside the target and then puts it in the target's place.
 * Draft collects the sheets for music, effects, attacks and voices; each lists its cues and
 * carries the score, patch or voice files they are made from. Writing a sheet also reads it back,
 * which is where faults in notation show up. Those are collected so that one run reports many,
 * while exceptions of other kinds leave Pack before the target is touched. The library, written
 * last, names the sheets in the new folder.
 */
using System.Text.Json;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>
/// Packs scores, effects and voices into cue sheets: one for each piece of music, for the attacks of each character and for
/// each kind of what a character says, and few for all else.
/// </summary>
public static class SoundPacker
{
    public const string LibraryFile = "CueSheetLibrary.json";

    private const string Music = "BGM", Voice = "VOICE", Effect = "SE";
    private const string MusicPrefix = "bgm_", EffectPrefix = "se_", CommonPrefix = "se_cmn";

    /// <summary>Equal sounds make an equal library, whenever they are packed.</summary>
    private const string NoTime = "00000000000000";

    /// <summary>Answers the faults, each with file and line. Whoever plays meanwhile hears the old sounds until all new ones are there.</summary>
    public static IReadOnlyCollection<string> Pack(string content, string target)
    {
        // A set, because many sheets carry the same patch files and would report the same fault
        // again.
        var faults = new HashSet<string>();
        var fresh = target + ".new";
        // A run that broke off may have left its folder behind, and sheets are created, not
        // overwritten.
        Clear(fresh);
        Directory.CreateDirectory(fresh);
        var sheets = new List<string>();
        try
        {
            foreach (var sheet in Draft(content))
            {
                // Noted before writing, so the library also lists a sheet in which a fault is
                // found.
                sheets.Add(sheet.FileName);
                try { sheet.Write(fresh); }
                catch (NotationException fault) { faults.Add(fault.Message); }
            }
        }
        catch (NotationException fault) { faults.Add(fault.Message); }
        WriteLibrary(Path.Combine(fresh, LibraryFile), sheets);
        // The old folder goes only now, when sheets and library are complete, and the move needs
        // the place to be free.
        Clear(target);
        SafeFile.MoveFolder(fresh, target);
        return faults;
    }

    private static void Clear(string folder)
    {
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    private static IEnumerable<SheetDraft> Draft(string content)
    {
        var folder = Path.Combine(content, "sound");
        // The spreads run all drafts to their end at once, so a fault in drafting comes up before
        // the first sheet is written.
        return [.. DraftMusic(Path.Combine(folder, "music")), .. DraftEffects(folder, content), .. DraftVoices(Path.Combine(folder, "voices"), content)];
    }

    private static IEnumerable<SheetDraft> DraftMusic(string folder)
    {
        foreach (var file in Directory.EnumerateFiles(folder, $"{MusicPrefix}*{CueSheetReader.ScoreExtension}"))
            yield return Piece(Path.GetFileNameWithoutExtension(file), Path.GetFileNameWithoutExtension(file));
        // Another name gets a sheet of its own with the same score inside: the cue bears the new
        // name, its sound the name of the score.
        foreach (var (name, piece) in ReadPairs(Path.Combine(folder, "other_names.txt")))
            yield return Piece(name, piece);

        SheetDraft Piece(string name, string score) =>
            new SheetDraft(name).Add(name, Music, $"score {score}").With(Path.Combine(folder, score + CueSheetReader.ScoreExtension), Instruments(folder));
    }

    private static string Instruments(string music) => Path.Combine(music, "instruments" + CueSheetReader.PatchExtension);

    private static IEnumerable<SheetDraft> DraftEffects(string folder, string content)
    {
        var (effects, music) = (Path.Combine(folder, "effects"), Path.Combine(folder, "music"));
        var files = PatchFiles.OfEffects(folder);
        // Both sheets take all patch files, since effects may use each other across files.
        var (common, others) = (new SheetDraft(CommonPrefix).With(files), new SheetDraft("se_builtin").With(files));
        // The common prefix begins with the effect prefix, so it has to be tested second:
        // "se_cmn_ok" goes to the common sheet, "se_hit" to the other. Patches without "se_"
        // become no cue, but can still be used by others.
        foreach (var name in PatchFiles.Read(files).Patches.Select(static patch => patch.Name).Where(static name => name.StartsWith(EffectPrefix, StringComparison.Ordinal)))
            (name.StartsWith(CommonPrefix, StringComparison.Ordinal) ? common : others).Add(name, Effect, $"patch {name}");
        // Short pieces named like effects are scores, so they bring their instruments along. The
        // instruments are added again for each jingle but kept once, as a sheet holds its files by
        // name.
        foreach (var jingle in Directory.EnumerateFiles(music, $"{EffectPrefix}*{CueSheetReader.ScoreExtension}").Order(StringComparer.Ordinal))
            others.Add(Path.GetFileNameWithoutExtension(jingle), Effect, $"score {Path.GetFileNameWithoutExtension(jingle)}").With(jingle, Instruments(music));
        return [common, others, .. DraftAttacks(Path.Combine(effects, "attacks.txt"), files, content)];
    }

    /// <summary>The second hero fights as the first does.</summary>
    private static IEnumerable<SheetDraft> DraftAttacks(string table, string[] patches, string content)
    {
        var sounds = ReadPairs(table);
        var masters = new CsvFolder(Path.Combine(content, "masters"));
        var characters = masters.Rows("characters");
        foreach (var row in characters)
            yield return Attacks(row.Int("id"), row);
        // The look gives the sheet its name, the first row of characters the weapon and attribute.
        foreach (var hero in masters.Rows("ProtagonistMaster"))
            yield return Attacks(hero.Int("gra_id"), characters[0]);

        SheetDraft Attacks(int character, CsvRow row)
        {
            // A sound for the weapon goes before one for the attribute; with neither, the fault
            // points to the weapon in the character's row.
            var sound = sounds.GetValueOrDefault(row.Text("weapon")) ?? sounds.GetValueOrDefault(row.Text("attribute"))
                ?? throw row.Fault("weapon", $"{table} has no sound for it");
            // Nine digits, so 10100100 gives "se_010100100". The table names one patch, and the
            // special attack takes the patch of that name with "_special" after it.
            var name = $"{EffectPrefix}{character:D9}";
            return new SheetDraft(name).With(patches).Add($"{name}_attack", Effect, $"patch {sound}").Add($"{name}_special", Effect, $"patch {sound}_special");
        }
    }

    private static IEnumerable<SheetDraft> DraftVoices(string folder, string content)
    {
        string[] tables = [.. Directory.EnumerateFiles(folder).Order(StringComparer.Ordinal)];
        var speech = new Speech(File.ReadAllText, folder);
        // Comes before the drafting, so a character without a voice stops it. Speakers who are not
        // in the characters table are allowed.
        CheckCharacters(speech, Path.Combine(folder, Speech.SpeakerTable), content);
        var sheets = new Dictionary<string, SheetDraft>();
        foreach (var speaker in speech.Speakers)
        {
            foreach (var line in speech.Lines)
            {
                var name = SheetOf(speaker, line);
                if (!sheets.TryGetValue(name, out var sheet))
                    sheets[name] = sheet = new SheetDraft(name).With(tables);
                // The cue's name has filled-up numbers, such as "vch_010100100_0012", while the
                // sound is given as plain ones.
                sheet.Add($"vch_{speaker:D9}_{line:D4}", Voice, $"line {speaker} {line}");
            }
        }
        return sheets.Values;
    }

    /// <summary>Whoever does not speak is silent everywhere, and nothing else would tell.</summary>
    private static void CheckCharacters(Speech speech, string table, string content)
    {
        foreach (var row in new CsvFolder(Path.Combine(content, "masters")).Rows("characters"))
            if (!speech.Speakers.Contains(row.Int("id")))
                throw row.Fault("id", $"{table} has no voice for {row.Int("id")}");
    }

    /// <summary>The thousands of a line say where it is heard.</summary>
    private static string SheetOf(int speaker, int line) => (line / 1000) switch
    {
        3 or 8 => $"vch_{speaker:D9}_in",
        4 or 7 => $"vch_{speaker:D9}_adv",
        5 => $"vch_{speaker:D9}_out",
        6 => $"vch_{speaker:D9}_home",
        9 => "vsys_tutorial",
        _ => "vsys_builtin",
    };

    private static Dictionary<string, string> ReadPairs(string file)
    {
        var pairs = new Dictionary<string, string>();
        // If a name stands there twice, the later row wins.
        SoundRow.ReadAll(file, File.ReadAllText(file), row => pairs[row[0]] = row[1]);
        return pairs;
    }

    /// <summary>A sheet without a size is shipped with the game and never fetched.</summary>
    private static void WriteLibrary(string file, IEnumerable<string> sheets)
    {
        // The property names become the keys of the JSON as they stand, so renaming one changes
        // the file. Sorting keeps the order of drafting out of it, and Size is written as null.
        File.WriteAllBytes(file, JsonSerializer.SerializeToUtf8Bytes(new
        {
            identity = "orvel",
            version = NoTime,
            cueSheets = sheets.Order(StringComparer.Ordinal).Select(sheet => new { BuildDate = NoTime, ACB = sheet, AWB = "", Size = (int?)null }),
        }));
    }
}
