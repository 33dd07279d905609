/*
 * Turns one scene into a chapter of rows, parameters and pictures. Write goes through the lines in
 * order; Translate sends those with a colon to Speak and the others to Command, which finds the
 * handler by the first word. The handlers check their words against _content, keep _stage up to
 * date and append to _rows, noting the pictures and parameters that the rows name. All this state
 * belongs to one scene, so each scene gets a writer of its own. A handler that can't go on throws
 * by way of _line, and Write gathers the message.
 */
using System.Globalization;
using Orvel.Engine;

namespace Orvel.ContentTool;

/// <summary>Translates the lines of a scene into the commands of the story engine.</summary>
internal sealed partial class StoryWriter
{
    /// <summary>
    /// Rows call the hero Player, while texts and plates hold the tag PlayerName. Background,
    /// Picture and Air are frames beside the three of the stage.
    /// </summary>
    private const string Player = "Player", PlayerName = "<param=player_name>", Background = "Background", PictureFrame = "Picture", Air = "Air", Entrance = "SetCharacterInFrame";

    /// <summary>Commands that a scene may also name as they are, with their cells.</summary>
    private static readonly string[] PlainCommands =
        ["FrameSetting", "SetAnimationPrefab", "SetBGColor", "SetParamFromParam", "FadeMessageWindow", "PlaySkeletonMotion", "ChangeCharacterSetting"];

    private static readonly string[] Effects =
        ["colorfade", "rulefade", "gray", "sepia", "negative", "mosaic", "fisheye", "vortex", "twirl", "trace", "tint", "bloom", "blur"];

    private readonly StoryContent _content;
    private readonly StoryScene _scene;
    private readonly StoryStage _stage = new();
    /// <summary>
    /// The end of the list matters: In looks at the last row and Choice at the last two, so an
    /// extra row in between changes what they do.
    /// </summary>
    private readonly List<StoryRow> _rows = [];
    /// <summary>
    /// Kept by label, so a figure or face that comes up again replaces its entry instead of adding
    /// a second.
    /// </summary>
    private readonly Dictionary<string, StoryParameter> _parameters = [];
    private readonly Dictionary<string, string> _pictures = [];
    private readonly Dictionary<string, Action> _commands;
    /// <summary>
    /// The line that the checks blame. Write moves it on before each translation; until then it is
    /// the heading.
    /// </summary>
    private StoryLine _line;
    /// <summary>
    /// The words of the current command, with the command itself at 0. Command sets them before it
    /// calls a handler, since the handlers take no arguments.
    /// </summary>
    private string[] _words = [];

    /// <summary>How fast the next speech comes; empty for the usual speed.</summary>
    private string _speed = "";

    private StoryWriter(StoryContent content, StoryScene scene)
    {
        (_content, _scene, _line) = (content, scene, scene.Heading);
        var commands = new Dictionary<string, Action>
        {
            ["in"] = In, ["out"] = Out, ["se"] = () => Play("Sound"), ["wait"] = () => Add("Wait", Number(1)), ["speed"] = () => _speed = Number(1),
            ["?"] = Choice, ["label"] = () => Add("Label", Word(1)), ["jump"] = () => Add("Jump", Target(Word(1))),
        };
        // IsTalk asks _scene, which therefore has to be set by now. A talk keeps to the commands
        // above; other scenes get a copy of them with these added.
        _commands = IsTalk ? commands : new(commands)
        {
            ["bg"] = Place, ["bgm"] = () => Play("Music"), ["title"] = Title, ["move"] = Move, ["act"] = Act, ["show"] = Show, ["pic"] = Picture,
            ["shake"] = Shake, ["fade"] = Fade, ["effect"] = Effect,
        };
    }

    /// <summary>A small talk on the home screen, which knows less.</summary>
    private bool IsTalk => _scene.Kind == ScenarioKind.Talk;

    /// <param name="faults">Receives a message for each line that cannot be understood.</param>
    public static StoryChapter Write(StoryContent content, StoryScene scene, ICollection<string> faults) => new StoryWriter(content, scene).Write(faults);

    private StoryChapter Write(ICollection<string> faults)
    {
        // Every chapter declares both: the tag in PlayerName refers to player_name, and the voiced
        // rows of the hero ask for gender.
        Set("player_name", "String", "");
        Set("gender", "Int", "1");
        Add("Label", $"{_scene.Number}");
        foreach (var line in _scene.Lines)
        {
            // A fault ends only its own line, so one run reports the faults of the whole scene.
            // Rows that such a line had already added stay, but Pack writes no archive once there
            // is a fault.
            _line = line;
            try { Translate(line.Text); }
            catch (NotationException fault) { faults.Add(fault.Message); }
        }
        return new StoryChapter($"{_scene.Number}", [.. _parameters.Values], _pictures, [.. _rows]);
    }

    private void Translate(string line)
    {
        // Only the first colon parts, so a speech may hold more of them, but a command none. ':
        // text' has an empty head and becomes narration.
        if (line.Split(':', 2) is [var speaker, var text])
            Speak(speaker, text.Trim());
        else
            Command(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    private void Command(string[] words)
    {
        _words = words;
        if (_commands.TryGetValue(words[0], out var write))
            write();
        else if (!IsTalk && PlainCommands.Contains(words[0]))
            AddPlain(words);
        else
            throw _line.Fail($"No line begins with '{words[0]}'.{Nearest.Advice(words[0], _commands.Keys)} Speech has a colon behind the speaker.");
    }

    private void AddPlain(string[] words)
    {
        // Here the scene writes the path of the animation, whereas 'show' takes the name it is
        // filed under. The cells of the other commands go through as written.
        if (words[0] == "SetAnimationPrefab")
            Check([.. _content.Animations.Values], 1, "animation");
        Add(words[0], words[1..]);
    }

    private void Place()
    {
        var (place, light) = (Find(_content.Places, 1, "place"), Find(_content.Lights, 2, "light"));
        var name = $"{Word(1)} {Word(2)}";
        var isDrawn = _content.Sights.TryGetValue(name, out var sight);
        _pictures[name] = sight ?? place;
        // A sight is a picture for this very pair of place and light, so it stays at 1, 1, 1; the
        // bare place is coloured by the light instead.
        var (red, green, blue) = isDrawn ? (1, 1, 1) : light;
        Add(Background, name);
        Add("SetBGColor", Background, string.Create(CultureInfo.InvariantCulture, $"r={red:0.###},g={green:0.###},b={blue:0.###},time=0"));
    }

    /// <summary>It goes by itself, or with one tap: nothing but the moment between waits for the player.</summary>
    private void Title()
    {
        const string InLargeLetters = "true";
        // Word(1) comes first because it throws the readable fault for a title without words,
        // before the slice from 2 could fail.
        var text = string.Join(' ', [Word(1), .. _words[2..]]).Replace('/', '\n');
        _rows.Add(new StoryRow("MonologueText", "", "", "0.4", "", "", InLargeLetters) { Text = text, WaitType = StoryWait.NoWait });
        Add("Wait", "2");
        _rows.Add(new StoryRow("MonologueText", "", "", "", "", "", InLargeLetters) { WaitType = StoryWait.NoWait });
    }

    private void Play(string command) => Add(command, Check(_content.Sounds, 1, "sound"));

    /// <summary>Those who come one after the other come together, so that nobody has to step aside at once.</summary>
    private void In()
    {
        // This has to come before anything is added: a Layer or LayerOff row would hide the
        // entrance before.
        if (_rows is [.., { Command: Entrance } before])
            _rows[^1] = before with { WaitType = StoryWait.Add };
        var (person, place) = (PersonAt(1), PlaceAt(2));
        if (_stage.SpotOf(person) != null)
            throw _line.Fail($"{person.Name} is on the stage already.", person.Name);
        if (_stage.SpotAt(place) is { } present)
            Leave(present);
        // There is a free frame here: three frames serve three places, no place holds two people,
        // and whoever stood at this one has just left.
        var spot = _stage.FreeSpot(place);
        spot.Person = person;
        var options = new List<string>();
        // If the Left frame was moved to Right and then emptied, it is still at 784; somebody who
        // comes to Left gets it with x=-484, which is 300 - 784. A frame that is already in place
        // gets no x.
        if (StoryStage.Move(spot, place) is not 0 and var way)
            options.Add($"x={way}");
        if (person.IsMonster)
            options.Add($"skeletontype={person.Kind}");
        if (!IsTalk)
            Add("Layer", spot.Frame);
        Add(Entrance, spot.Frame, person.IsHero ? Player : Name(person), string.Join(',', options));
    }

    private void Out()
    {
        if (Word(1) == "all")
        {
            _stage.Clear();
            Add("LayerOff");
        }
        else
            Leave(OnStage(1));
    }

    private void Leave(StoryStage.Spot spot)
    {
        spot.Person = null;
        Add("LayerOff", spot.Frame);
    }

    private void Move()
    {
        var (spot, place) = (OnStage(1), PlaceAt(2));
        // Nobody gives way here as they do for In: a taken place is a fault, and so is the place
        // where the person already stands, because SpotAt finds them too.
        if (_stage.SpotAt(place) is { } other)
            throw _line.Fail($"{other.Person!.Name} stands there.", _words[2]);
        Add("ChangeCharacterSetting", spot.Frame, $"x={StoryStage.Move(spot, place)}");
    }

    private void Act()
    {
        var spot = OnStage(1);
        _rows.Add(new StoryRow("PlaySkeletonMotion", spot.Frame, Check(_content.MotionsOf(spot.Person!), 2, "motion")) { WaitType = StoryWait.NoWait });
    }

    /// <summary>Nobody waits for it: rain goes on, whoever taps.</summary>
    private void Show()
    {
        if (Word(1) == "off")
        {
            Add("LayerOff", Air);
            return;
        }
        var path = Find(_content.Animations, 1, "animation");
        // An animation whose path begins with Air needs no second word; any other hangs on the
        // frame of the person named there, who has to be on the stage.
        var frame = path.StartsWith(Air, StringComparison.Ordinal) ? Air : OnStage(2).Frame;
        _rows.Add(new StoryRow("SetAnimationPrefab", path, frame) { WaitType = StoryWait.NoWait });
    }

    private void Picture()
    {
        if (Word(1) == "off")
        {
            Add("LayerOff", PictureFrame);
            return;
        }
        _pictures[Word(1)] = Find(_content.Pictures, 1, "picture");
        Add("Layer", PictureFrame);
        Add("SetImageDisplay", PictureFrame, Word(1));
    }

    private void Shake()
    {
        // 'shake 10 0.5' puts 10 into both cells, waits 0.5 and then writes a ManualShake with
        // nothing but true in its seventh cell.
        Add("ManualShake", Number(1), Number(1));
        Add("Wait", Number(2));
        Add("ManualShake", "", "", "", "", "", "true");
    }

    private void Fade()
    {
        if (Word(1) is not ("in" or "out"))
            throw _line.Fail("A fade goes 'in' or 'out'.", Word(1));
        // The second word goes through as written; only the direction and the number are checked.
        Add("Fade", Word(1), Word(2), Number(3));
    }

    private void Effect()
    {
        if (Word(1) == "off")
            Add("ImageEffectOff", _words.Length > 2 ? Number(2) : "");
        else
            Add("ImageEffect", Check(Effects, 1, "effect"), _words.Length > 2 ? Number(2) : "");
    }

    private void Choice()
    {
        // Taken from the whole line, because _words has lost the spacing of the answer. '? Go on
        // -> next' gives the text 'Go on' and the target 'next'.
        if (_line.Text[1..].Split("->") is not [var answer, var label])
            throw _line.Fail("A choice is written '? answer -> label'.");
        // Only answers directly behind each other count; after any other row two more may follow.
        if (_rows is [.., { Command: "Choice" }, { Command: "Choice" }])
            throw _line.Fail("Two answers fit.");
        _rows.Add(new StoryRow("Choice", Target(label.Trim())) { Text = WithPlayer(answer.Trim()) });
    }

    /// <summary>A label that there is in the scene.</summary>
    private string Target(string label)
    {
        // Searched in the lines and not in the rows, so that a jump may lead to a label further
        // down.
        var labels = _scene.Lines.Where(static x => x.Text.StartsWith("label ", StringComparison.Ordinal)).Select(static x => x.Text[6..].Trim()).ToList();
        return labels.Contains(label) ? label : throw _line.Fail($"The scene has no label '{label}'.{Nearest.Advice(label, labels)}", label);
    }

    private StoryStage.Spot OnStage(int word) => _stage.SpotOf(PersonAt(word)) ?? throw _line.Fail($"{Word(word)} is not on the stage.", Word(word));

    private StoryPerson PersonAt(int word) => Find(_content.People, word, "person");

    private string PlaceAt(int word) =>
        StoryStage.FindPlace(Word(word)) ?? throw _line.Fail($"'{Word(word)}' is none of left, center and right.", Word(word));

    /// <summary>
    /// Answers what is filed under the word, while Check answers the word itself.
    /// </summary>
    private T Find<T>(IReadOnlyDictionary<string, T> known, int word, string kind) => known.TryGetValue(Word(word), out var found)
        ? found
        : throw _line.Fail($"There is no {kind} '{Word(word)}'.{Nearest.Advice(Word(word), known.Keys)}", Word(word));

    private string Check(IReadOnlyCollection<string> known, int word, string kind) => known.Contains(Word(word))
        ? Word(word)
        : throw _line.Fail($"There is no {kind} '{Word(word)}'.{Nearest.Advice(Word(word), known)}", Word(word));

    /// <summary>
    /// Position 0 is the command, so 'bg' with a place but no light fails at 2.
    /// </summary>
    private string Word(int number) => number < _words.Length ? _words[number] : throw _line.Fail($"'{_words[0]}' needs at least {number} words behind it.");

    /// <summary>
    /// Tested with a point as the decimal sign, whatever the machine is set to, and handed on as
    /// written.
    /// </summary>
    private string Number(int word) => float.TryParse(Word(word), CultureInfo.InvariantCulture, out _)
        ? Word(word)
        : throw _line.Fail($"'{Word(word)}' is not a number.", Word(word));

    /// <summary>The name of the parameter that holds the number of somebody's figure.</summary>
    private string Name(StoryPerson person)
    {
        // Noted whenever the name is asked for, so that a row which takes the name from here finds
        // its parameter in the chapter.
        Set(person.Name, "Int", $"{person.Looks}");
        return person.Name;
    }

    private void Set(string label, string type, string value) => _parameters[label] = new StoryParameter(label, type, value);

    private void Add(string command, params string[] cells) => _rows.Add(new StoryRow(command, cells));
}
