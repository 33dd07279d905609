/*
 * Translates the lines of a scene that hold a colon. Speak measures the text, puts in the player's
 * name and picks the way: an empty head leads to Narrate, a head in a talk to Chat, any other to
 * Talk. Chat and Talk both end in Say, which adds the row with its voice. They read from _stage
 * who stands where but don't change it, so the 'in', 'out' and 'move' lines before decide where a
 * bubble points. Two things last beyond a line: _isNarrated, and _speed, which the next spoken
 * line uses up.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Orvel.Engine;

namespace Orvel.ContentTool;

internal sealed partial class StoryWriter
{
    private const int MostRows = 3, LongestRow = 18, MostSpeakers = 3;

    /// <summary>The player's name in a text, and the one that is proposed to players.</summary>
    private const string NameMark = "{name}", UsualName = "トルニ";

    /// <summary>Before the name of somebody who hasn't told it yet, and what is shown in its place.</summary>
    private const string StrangerMark = "？", Stranger = "？？？";

    /// <summary>Between those who speak together.</summary>
    private const char And = '・';

    private const string Bubble = "吹き出し", ShoutedBubble = "とげとげ吹き出し";

    private static readonly string[] Faces = ["normal", "talk", "joy", "sad", "surprise", "side", "fight", "hurt", "sleep"];
    private static readonly string[] MonsterFaces = ["normal", "fight", "hurt"];

    /// <summary>
    /// Set by Narrate and cleared by the next Talk, so that Talk writes the MonologueText without
    /// text once, however many narrated lines came before.
    /// </summary>
    private bool _isNarrated;

    private void Speak(string head, string text)
    {
        // Measured while '/' still parts the rows and {name} still stands there: the tag that
        // WithPlayer puts in would count as 9.5 letters instead of the 3 of the usual name.
        CheckLength(text);
        text = WithPlayer(text.Replace('/', '\n'));
        if (head.Trim() == "")
        {
            Narrate(text);
            return;
        }
        var (name, face, voice, isShouted) = ReadHead(head);
        if (IsTalk)
            Chat(_content.People.GetValueOrDefault(name) ?? throw _line.Fail($"'{name}' is nobody who can stand there.", name), face, voice, text);
        else
            Talk([.. name.Split(And).Select(x => FindSpeaker(x, face))], voice, isShouted, text);
    }

    /// <summary>
    /// A name that People doesn't hold is allowed and gives a speaker without person or spot, shown
    /// by that name. With '？' before it the name must be known, because the plate hides it and a
    /// slip would go unseen.
    /// </summary>
    private Speaker FindSpeaker(string name, string face)
    {
        var isStranger = name.StartsWith(StrangerMark, StringComparison.Ordinal);
        var person = _content.People.GetValueOrDefault(isStranger ? name[StrangerMark.Length..] : name);
        if (isStranger && person == null)
            throw _line.Fail($"Nobody is called '{name[StrangerMark.Length..]}'.", name);
        return new Speaker(isStranger ? Stranger : person is { IsHero: true } ? PlayerName : name, person, person == null ? null : _stage.SpotOf(person), Face(person, face));
    }

    /// <summary>What stands before the colon: speaker, face, voice and a mark for a shout.</summary>
    private (string Name, string Face, int Voice, bool IsShouted) ReadHead(string head)
    {
        var match = HeadPattern().Match(head);
        if (!match.Success)
            throw _line.Fail("Before the colon stand speaker, face, voice and '!', each but the first only where it is wanted.");
        // Without a number the voice is 0, which Say takes as unvoiced.
        var voice = match.Groups["voice"].Value;
        return (match.Groups["name"].Value, match.Groups["face"].Value, voice == "" ? 0 : int.Parse(voice, CultureInfo.InvariantCulture), match.Groups["shout"].Success);
    }

    private void Narrate(string text)
    {
        if (IsTalk)
            throw _line.Fail("Nobody tells anything in a talk: put the speaker before the colon.");
        _isNarrated = true;
        Add("FadeMessageWindow", "SpeechBubble", "FadeOut", "0.15");
        _rows.Add(new StoryRow("MonologueText") { Text = text, WaitType = StoryWait.InputWait });
    }

    /// <summary>Of several the first one is heard, and the bubble points to nobody.</summary>
    private void Talk(Speaker[] speakers, int voice, bool isShouted, string text)
    {
        if (speakers.Length > MostSpeakers)
            throw _line.Fail($"{speakers.Length} are too many to speak together: {MostSpeakers} can.");
        if (_isNarrated)
            Add("MonologueText");
        _isNarrated = false;
        Add("ShowName", [.. speakers.Select(static x => x.Plate)]);
        // A stranger gets no picture here: the key is made of the plate, which is the same for all
        // strangers.
        foreach (var speaker in speakers)
            if (speaker.Person != null && speaker.Plate != Stranger)
                _pictures[$"Name_{speaker.Plate}"] = speaker.Person.Plate;
        // Who speaks alone from the stage gets the bubble that points; who speaks alone from off
        // the stage shows a face, if People knows them. Several together get the plain bubble in
        // the center and no face.
        var alone = speakers is [var only] ? only : null;
        ChangeBubble(alone?.Spot == null ? "Plain" : "Talk", alone?.Spot?.Place ?? "Center");
        Add("SetSpeechBubble", isShouted ? ShoutedBubble : Bubble);
        ShowFace(alone is { Spot: null } ? alone.Person : null, speakers[0].Face);
        Add("CharacterGrayOut", [.. speakers.Select(static x => x.Spot?.Frame ?? "")]);
        // The cells go in pairs of name and face, so two speakers fill four.
        Say(new StoryRow("CustomText", [.. speakers.SelectMany(static x => new[] { x.Name, x.Face })]) { Text = text }, speakers[0].Person, voice);
    }

    private void Chat(StoryPerson person, string face, int voice, string text)
    {
        var place = (_stage.SpotOf(person) ?? throw _line.Fail($"{person.Name} is not there.", person.Name)).Place;
        (_pictures["Talk_ベース"], _pictures["Talk_左"], _pictures["Talk_右"]) = ("ui2_talk_plain", "ui2_talk_tail_left", "ui2_talk_tail_right");
        _pictures[$"Name_{(person.IsHero ? PlayerName : person.Name)}"] = person.Plate;
        // A talk has a left and a right tail, so who stands in the center speaks with the right
        // one.
        Add("ChangeSpeechBubble", "Talk", place == "Left" ? "左" : "右");
        Say(new StoryRow("Text", person.IsHero ? Player : person.Name, Face(person, face)) { Text = text }, person, voice);
    }

    /// <summary>The bubble points to who speaks; for somebody off the stage it points nowhere.</summary>
    private void ChangeBubble(string set, string place)
    {
        // The pictures are noted under the names that the row's cells form: Talk at Left notes
        // Talk_Left as ui2_talk_left.
        _pictures[$"{set}_{place}"] = set == "Plain" ? "ui2_talk_plain" : $"ui2_talk_{place.ToLowerInvariant()}";
        _pictures[$"{set}_Next"] = "ui2_next";
        Add("ChangeSpeechBubble", set, place);
    }

    /// <param name="person">Who speaks from off the stage; nobody, if no face is to be shown.</param>
    private void ShowFace(StoryPerson? person, string face)
    {
        if (person == null)
        {
            Add("SetCharacterFace", "false");
            return;
        }
        // The row below names the face by this label, so the parameter has to be noted with it.
        Set($"face_{face}", "String", $"face=face_{face}");
        Add("SetCharacterFace", "true", person.IsHero ? "true" : "false", person.IsHero ? "" : Name(person), person.Kind, $"face_{face}");
    }

    /// <summary>The heroes have a voice each, so a voiced line of the hero is a row for each gender.</summary>
    private void Say(StoryRow row, StoryPerson? person, int voice)
    {
        // The speed holds for one speech: it is set before the row and followed by a MessageSpeed
        // without a cell. Narration doesn't pass here, so a speed written before it waits for the
        // next spoken line.
        if (_speed != "")
            Add("MessageSpeed", _speed);
        // For the hero, the first figure of HeroLooks gets the row under gender=1, the second
        // under gender=2, and the line must exist for each. A speaker whom People doesn't know is
        // looked up as figure 0.
        if (voice == 0)
            _rows.Add(row);
        else if (person is { IsHero: true })
            for (var i = 0; i < _content.HeroLooks.Count; i++)
                _rows.Add(row with { Voice = Voice(_content.HeroLooks[i], voice), If = $"gender={i + 1}" });
        else
            _rows.Add(row with { Voice = Voice(person?.Looks ?? 0, voice) });
        if (_speed != "")
            Add("MessageSpeed");
        _speed = "";
    }

    private string Voice(int speaker, int voice) => _content.CanSay(speaker, voice)
        ? $"chara={speaker},id={voice}"
        : throw _line.Fail($"The speaker has no line {voice}.", $"{voice}");

    private string Face(StoryPerson? person, string face)
    {
        // Monsters know fewer faces and fall back on 'normal'; others, unknown speakers included,
        // fall back on 'talk'.
        var known = person is { IsMonster: true } ? MonsterFaces : Faces;
        return face == "" ? person is { IsMonster: true } ? "normal" : "talk"
            : known.Contains(face) ? face
            : throw _line.Fail($"There is no face '{face}' for this speaker.{Nearest.Advice(face, known)}", face);
    }

    private void CheckLength(string text)
    {
        // 18 full letters or 36 Latin ones just fit in a row; 17 full and 3 Latin ones make 18.5
        // and fail.
        var rows = text.Replace(NameMark, UsualName, StringComparison.Ordinal).Split('/');
        if (rows.Length > MostRows)
            throw _line.Fail($"{rows.Length} rows are too many: {MostRows} fit.", text);
        if (Array.Find(rows, static x => LengthOf(x) > LongestRow) is { } row)
            throw _line.Fail($"The row '{row}' has {LengthOf(row)} letters: {LongestRow} fit.", text);
    }

    private static string WithPlayer(string text) => text.Replace(NameMark, PlayerName, StringComparison.Ordinal);

    /// <summary>Latin letters and spaces are half as wide.</summary>
    private static double LengthOf(string row) => row.Sum(static x => x < 128 ? 0.5 : 1);

    /// <param name="Plate">What the plate calls the speaker.</param>
    /// <param name="Spot">None for who is off the stage.</param>
    private sealed record Speaker(string Plate, StoryPerson? Person, StoryStage.Spot? Spot, string Face)
    {
        /// <summary>What rows call the speaker.</summary>
        public string Name => Person is { IsHero: true } ? Player : Person?.Name ?? Plate;
    }

    /// <summary>
    /// 'A joy 12!' gives name A, face joy, voice 12 and a shout; 'A 12' leaves the face empty. No
    /// space may stand before '!' or at the end, so the colon follows directly.
    /// </summary>
    [GeneratedRegex(@"^(?<name>[^\s!]+)(\s+(?<face>[a-z]+))?(\s+(?<voice>\d+))?(?<shout>!)?$")]
    private static partial Regex HeadPattern();
}
