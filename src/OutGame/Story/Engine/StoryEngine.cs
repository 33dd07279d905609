using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Plays a story: its commands one after the other, each until it is done or the player is in a hurry.</summary>
public sealed class StoryEngine : Component
{
    /// <summary>What rows write for the player's name.</summary>
    public const string PlayerName = "<param=player_name>";

    private const float UsualSpeed = 30;

    private readonly List<Routine> _added = [];
    private IReadOnlyList<StoryCommand> _commands = [];
    private StoryCommand? _current;
    private Routine? _thread, _step;
    private int _next;
    private bool _isTapped;

    /// <summary>Where people stand.</summary>
    public StoryStage Stage { get; private set; } = null!;

    /// <summary>Sees the stage; none in a small talk.</summary>
    public Camera? Camera { get; private set; }

    /// <summary>Where it is told what they say.</summary>
    public StoryWindow Window { get; private set; } = null!;

    /// <summary>None where stories offer no choice.</summary>
    public AdvUiSelectionManagerCustom? Choices { get; private set; }

    public StoryChapter Chapter { get; private set; } = new("", [], [], []);

    public StoryParameters Parameters { get; private set; } = new([]);

    /// <summary>The motion in which each figure was first met.</summary>
    internal Dictionary<Skeleton, string> FirstMotions { get; } = [];

    /// <summary>All that has been said, the latest last.</summary>
    public List<StoryLogEntry> Backlog { get; } = [];

    /// <summary>Pages turn by themselves.</summary>
    public bool IsAuto { get; set; }

    /// <summary>Letters a second.</summary>
    public float MessageSpeed { get; private set; } = UsualSpeed;

    /// <summary>Something lies over the story: it waits, and taps are not meant for it.</summary>
    public bool IsHalted
    {
        get;
        set
        {
            field = value;
            _thread?.IsHalted = value;
            _step?.IsHalted = value;
        }
    }

    public bool IsPlaying => _thread is { IsOver: false };

    /// <summary>The story has come to its end, or was left.</summary>
    public Signal Ended { get; } = new();

    /// <summary>A further command to be made of a row, or none: the last answer counts. Asked when a chapter is set.</summary>
    public event Func<StoryRow, StoryCommand?>? CustomCommand;

    /// <summary>Takes a chapter and loads all that it will show. It is told without what cannot be had.</summary>
    public async Task Prepare(StoryChapter chapter, StoryParameters parameters)
    {
        (Chapter, Parameters) = (chapter, parameters);
        _commands = [.. chapter.Rows.Select(Make).OfType<StoryCommand>()];
        await Task.WhenAll(_commands.Select(Prepare));
    }

    /// <summary>Plays from a label on.</summary>
    public void Play(string label)
    {
        Backlog.Clear();
        (_next, _isTapped) = (0, false);
        JumpTo(label);
        _thread = Start(Run());
    }

    public void JumpTo(string label)
    {
        for (var i = 0; i < _commands.Count; i++)
            if (_commands[i] is LabelCommand && _commands[i].Row.Arg(1) == label)
            {
                _next = i;
                return;
            }
        Log.Error($"{label}はまだロードされていないか、存在しないシナリオです");
    }

    public void ChangeMessageSpeed(float speed) => MessageSpeed = speed;

    public void ResetMessageSpeed() => MessageSpeed = UsualSpeed;

    /// <summary>Leaves the story where it is; nobody speaks on.</summary>
    public void EndScenario()
    {
        if (!IsPlaying)
            return;
        _thread!.Stop();
        _step?.Stop();
        CueSoundManagerSystem.Instance.Stop(CueSoundManagerSystem.VoiceGroup);
        Finish();
    }

    /// <summary>The player wants to go on.</summary>
    public void Tap()
    {
        if (!IsPlaying || IsHalted)
            return;
        _isTapped = true;
        _current?.Skip(this);
    }

    /// <summary>Whether the player has tapped since this was last asked.</summary>
    public bool TakeTap()
    {
        var isTapped = _isTapped;
        _isTapped = false;
        return isTapped;
    }

    /// <summary>What the next row does.</summary>
    internal StoryCommand? Next => _next < _commands.Count ? _commands[_next] : null;

    /// <summary>The sprite that commands call by this name; none, with an error, where the chapter has none.</summary>
    internal Sprite? FindPicture(string label) =>
        Chapter.Pictures.TryGetValue(label, out var name) ? (Sprite?)Resources.Sprites.Find(name) ?? Resources.Sprites.FindPicture(name) : null;

    internal Task LoadPicture(string label) =>
        Chapter.Pictures.TryGetValue(label, out var name) ? Resources.Load<Sprite>(name) : Task.CompletedTask;

    /// <summary>Names one of those who speak; an empty name hides the plate.</summary>
    internal void ShowName(int plate, string name) =>
        Window.Names[plate].Show(Parameters.Fill(name), FindPicture($"Name_{name}") ?? Window.PlainPlate);

    /// <summary>An object of this name: one of the story before all others.</summary>
    internal SceneObject? FindObject(string name) => Stage.Object.Descendant(name) ?? Scenes.Find(name);

    private async Task Prepare(StoryCommand command)
    {
        try { await command.Prepare(this); }
        catch (Exception fault) { Errors.Report(Describe(command), fault); }
    }

    private StoryCommand? Make(StoryRow row)
    {
        var command = StoryCommands.Make(row);
        foreach (var hook in CustomCommand?.GetInvocationList() ?? [])
            command = ((Func<StoryRow, StoryCommand?>)hook)(row) ?? command;
        if (command == null)
            Log.Error($"{Chapter.Name}: no command is called '{row.Command}'.");
        return command;
    }

    /// <summary>A command that fails is reported, and the story goes on behind it.</summary>
    private IEnumerator? Begin(StoryCommand command)
    {
        try { return command.Run(this); }
        catch (Exception fault)
        {
            Errors.Report(Describe(command), fault);
            return null;
        }
    }

    private string Describe(StoryCommand command) => $"the story {Chapter.Name}, {command.Row.Command} {string.Join(' ', command.Row.Arguments)}";

    /// <summary>Each command has a routine of its own, so that its failure isn't the end of this one.</summary>
    private IEnumerator Run()
    {
        while (Next is { } command)
        {
            _next++;
            if (!Parameters.Meet(command.Row.If) || Begin(command) is not { } steps)
                continue;
            if (command.Row.WaitType is StoryWait.Add or StoryWait.PageWait or StoryWait.NoWait)
            {
                var routine = Start(steps);
                if (command.Row.WaitType != StoryWait.NoWait)
                    _added.Add(routine);
                continue;
            }
            (_current, _isTapped) = (command, false);
            yield return _step = Start(steps);
            foreach (var added in _added)
                yield return added;
            _added.Clear();
            if (command.Row.WaitType == StoryWait.InputWait)
                yield return WaitForReader(command.Row.Text?.Length ?? 0);
            _current = null;
        }
        Finish();
    }

    /// <summary>Until the player taps or, where pages turn by themselves, until he has had the time to read.</summary>
    internal IEnumerator WaitForReader(int letters, SoundPlayback? voice = null)
    {
        const float Pause = 0.9f, PerLetter = 0.045f;
        _isTapped = false;
        Window.NextIcon.Object.IsOn = true;
        for (var time = 0f; !TakeTap() && !(IsAuto && voice?.IsValid != true && time > Pause + letters * PerLetter); time += Clock.FrameTime)
            yield return null;
        Window.NextIcon.Object.IsOn = false;
    }

    private void Finish()
    {
        _current = null;
        Ended.Raise();
    }
}
