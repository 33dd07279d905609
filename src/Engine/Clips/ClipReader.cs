/*
 * Parses the indented text of a clip into a Clip, with frames turned into seconds on the way. The
 * private Read takes the heading and hands each line below it to ReadLine, which sorts it into
 * tracks, events or cues; the Cursor moves forward through the words, so the order of the calls is
 * the grammar. ReadMotion adds a check of the property names, and ReadNames picks out only the
 * "as" lines that ReadLine skips.
 */
namespace Orvel.Engine;

/// <summary>Reads the file of a clip. Times are frames, thirty a second.</summary>
internal static class ClipReader
{
    /// <summary>
    /// Multiplies every time that is read: at thirty frames a second, frame 15 becomes 0.5 seconds.
    /// </summary>
    private const float Frame = 1f / Clock.FramesPerSecond;

    public static Clip Read(string name, string file, string text) => Read(name, file, text, "clip");

    /// <summary>A motion is a clip for the bones and slots of a figure.</summary>
    public static Clip ReadMotion(string name, string file, string text)
    {
        var motion = Read(name, file, text, "motion");
        // Tracks with words, such as "sprite", are exempt, since they name no property of a bone.
        // The others must match one regardless of case.
        foreach (var track in motion.Tracks)
            if (track.Words == null && !Enum.TryParse<BoneProperty>(track.Property, ignoreCase: true, out _))
                throw track.Line.Fail(track.Line.First, $"Bones have no '{track.Property}'.{Nearest.Advice(track.Property, Enum.GetNames<BoneProperty>().Select(static x => x.ToLowerInvariant()))}");
        return motion;
    }

    private static Clip Read(string name, string file, string text, string kind)
    {
        var lines = SourceReader.Read(file, text);
        if (lines.Count != 1 || lines[0].First.Text != kind)
            throw new NotationException(file, lines.Count > 1 ? lines[1].Number : 1, 1,
                $"A {kind} begins with '{kind}' and its length in frames, '{kind} 12'; all else stands indented below.");
        var words = new Cursor(lines[0], 1);
        var length = words.Number("the length in frames") * Frame;
        var loops = words.Take("loop");
        // "apart" is taken only in a motion and only behind "loop". Anywhere else it stays unread
        // and is left for End to reject.
        var isApart = loops && kind == "motion" && words.Take("apart");
        words.End();
        var (tracks, events, cues) = (new List<ClipTrack>(), new List<ClipEvent>(), new List<ClipEvent>());
        foreach (var line in lines[0].Below)
            ReadLine(line, tracks, events, cues);
        // ClipRun walks through events and cues with a running index, so both lists must be in
        // order of time. OrderBy is stable: those of the same frame keep their order in the file.
        return new Clip
        {
            Name = name,
            Length = length,
            Loops = loops,
            IsApart = isApart,
            Tracks = tracks,
            Events = [.. events.OrderBy(static x => x.Time)],
            Cues = [.. cues.OrderBy(static x => x.Time)],
        };
    }

    /// <summary>Further names by which the game asks for the clip.</summary>
    public static IEnumerable<string> ReadNames(string file, string text) =>
        SourceReader.Read(file, text).SelectMany(static x => x.Below).Where(static x => x.First.Text == "as").SelectMany(static x => x.Tokens.Skip(1)).Select(static x => x.Text);

    private static void ReadLine(SourceLine line, List<ClipTrack> tracks, List<ClipEvent> events, List<ClipEvent> cues)
    {
        var words = new Cursor(line);
        var targets = ReadTargets(words);
        // ReadTargets returns plain words and bracketed names alike as a list, so a lone "as" or
        // "at" is taken as a keyword here and can't name an object.
        if (targets is ["as"])
            return;
        if (targets is ["at"])
        {
            ReadEvent(words, events, cues);
            return;
        }
        // Null means that the track runs on the target itself; any number, even 0, lets ClipView
        // spread it over the children.
        float? each = null;
        var lag = 0f;
        // "each" and "lag" may come in either order; if one is repeated, the last number counts.
        while (words.IsWord("each") || words.IsWord("lag"))
            if (words.Next().Text == "each")
                each = words.Number("how many frames later each further child begins") * Frame;
            else
                lag = words.Number("how many frames later the track begins") * Frame;
        if (words.IsAtEnd && line.Below.Count == 0)
            throw words.Fail($"'{targets[0]}' does nothing. Write what changes and its keys: 'alpha 0: 0  5: 1'.");
        // A line may carry one track itself and more below it. All of them share its targets,
        // "each" and "lag".
        if (!words.IsAtEnd)
            Add(ReadTrack(words));
        foreach (var below in line.Below)
            Add(ReadTrack(new Cursor(below)));

        // Makes one copy of the track per target, which also fills in the empty target that
        // ReadTrack leaves: two names in brackets with three properties below give six tracks.
        void Add(ClipTrack track) => tracks.AddRange(targets.Select(target => track with { Target = target, Each = each, Lag = lag }));
    }

    /// <summary>One name, or several between square brackets.</summary>
    private static List<string> ReadTargets(Cursor words)
    {
        if (words.Peek is not { Kind: TokenKind.Open, Text: "[" })
            return [words.Word("the name of an object, 'at', or 'as'")];
        words.Next();
        var names = new List<string>();
        while (!words.Is(TokenKind.Close))
            names.Add(words.Word("a name, or the ']' behind the last one"));
        words.Next();
        return names.Count > 0 ? names : throw words.Fail("Between the brackets should stand names.");
    }

    /// <summary>"at 18 CharacterJumpStart 3" calls a method, "at 7 cue turned" tells a cue.</summary>
    private static void ReadEvent(Cursor words, List<ClipEvent> events, List<ClipEvent> cues)
    {
        var time = words.Number("the frame") * Frame;
        var isCue = words.Take("cue");
        var name = words.Word(isCue ? "the name of the cue" : "the name of a method, or 'cue'");
        (isCue ? cues : events).Add(new ClipEvent(time, name, words.IsAtEnd ? null : words.Word("one number or text")));
        words.End();
    }

    private static ClipTrack ReadTrack(Cursor words)
    {
        var word = words.Expect(TokenKind.Word, $"what changes, such as {string.Join(", ", ClipProperties.Names)}, or the name of a field");
        // Decided before the keys are read, because these properties have names behind their
        // frames where others have numbers.
        if (ClipProperties.TakesWords(word.Text))
            return new ClipTrack("", word.Text, [], ReadWords(words), words.Line);
        var curves = KeyReader.Read(words, unit: Frame);
        words.End();
        return new ClipTrack("", word.Text, curves, null, words.Line);
    }

    private static WordKeys ReadWords(Cursor words)
    {
        var keys = new List<(float, string)>();
        // Pairs of a frame label and a name up to the end of the line, kept in the order written;
        // nothing here sorts them.
        while (!words.IsAtEnd)
            keys.Add((words.Expect(TokenKind.Label, "a frame with a colon").Number * Frame, words.Word("a name")));
        return new WordKeys([.. keys]);
    }
}
