namespace Orvel.Engine;

/// <summary>Reads the file of a clip. Times are frames, thirty a second.</summary>
internal static class ClipReader
{
    private const float Frame = 1f / Clock.FramesPerSecond;

    public static Clip Read(string name, string file, string text)
    {
        var lines = SourceReader.Read(file, text);
        if (lines.Count != 1 || lines[0].First.Text != "clip")
            throw new NotationException(file, lines.Count > 1 ? lines[1].Number : 1, 1,
                "A clip begins with 'clip' and its length in frames, 'clip 12'; all else stands indented below.");
        var words = new Cursor(lines[0], 1);
        var length = words.Number("the length in frames") * Frame;
        var loops = words.Take("loop");
        words.End();
        var (tracks, events, cues) = (new List<ClipTrack>(), new List<ClipEvent>(), new List<ClipEvent>());
        foreach (var line in lines[0].Below)
            ReadLine(line, tracks, events, cues);
        return new Clip
        {
            Name = name,
            Length = length,
            Loops = loops,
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
        var target = words.Word("the name of an object, 'at', or 'as'");
        if (target == "as")
            return;
        if (target == "at")
        {
            ReadEvent(words, events, cues);
            return;
        }
        float? each = null;
        var lag = 0f;
        while (words.IsWord("each") || words.IsWord("lag"))
            if (words.Next().Text == "each")
                each = words.Number("how many frames later each further child begins") * Frame;
            else
                lag = words.Number("how many frames later the track begins") * Frame;
        if (words.IsAtEnd && line.Below.Count == 0)
            throw words.Fail($"'{target}' does nothing. Write what changes and its keys: 'alpha 0: 0  5: 1'.");
        if (!words.IsAtEnd)
            tracks.Add(ReadTrack(target, words) with { Each = each, Lag = lag });
        foreach (var below in line.Below)
            tracks.Add(ReadTrack(target, new Cursor(below)) with { Each = each, Lag = lag });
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

    private static ClipTrack ReadTrack(string target, Cursor words)
    {
        var word = words.Expect(TokenKind.Word, $"what changes, such as {string.Join(", ", ClipProperties.Names)}, or the name of a field");
        var place = $"{words.Line}";
        if (ClipProperties.TakesWords(word.Text))
            return new ClipTrack(target, word.Text, [], ReadWords(words), place);
        var curves = KeyReader.Read(words, unit: Frame);
        words.End();
        return new ClipTrack(target, word.Text, curves, null, place);
    }

    private static WordKeys ReadWords(Cursor words)
    {
        var keys = new List<(float, string)>();
        while (!words.IsAtEnd)
            keys.Add((words.Expect(TokenKind.Label, "a frame with a colon").Number * Frame, words.Word("a name")));
        return new WordKeys([.. keys]);
    }
}
