using System.Collections;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Somebody says something, with this face, or several with theirs. Who stands on the stage shows it.</summary>
internal class TextCommand(StoryRow row) : StoryCommand(row)
{
    private const string Player = "Player";

    public override IEnumerator Run(StoryEngine engine)
    {
        var speaker = Row.Arg(1);
        for (var cell = 1; Row.Arg(cell) != ""; cell += 2)
            engine.Stage.FindCharacter(Row.Arg(cell))?.Figure?.Show("face", $"face_{Row.Arg(cell + 1)}");
        ShowNames(engine, speaker == Player ? StoryEngine.PlayerName : speaker);
        var text = engine.Parameters.Fill(Row.Text ?? "");
        engine.Backlog.Add(new StoryLogEntry(engine.Window.Speakers, text));
        var voice = Row.Voice is { } line ? StoryVoice.Play(line) : null;
        yield return engine.Window.Write(engine, speaker, text, voice);
        voice?.Stop();
    }

    /// <summary>A small talk has one plate, and no command for it.</summary>
    protected virtual void ShowNames(StoryEngine engine, string name) => engine.ShowName(0, name);
}
