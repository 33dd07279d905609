using System.Collections;
using System.Globalization;
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>What a row of a story does. Faults are logged, and the story goes on.</summary>
public abstract class StoryCommand(StoryRow row)
{
    public StoryRow Row { get; } = row;

    /// <summary>Loads what the command will show, before the story begins.</summary>
    public virtual Task Prepare(StoryEngine engine) => Task.CompletedTask;

    /// <summary>Answers the steps to the command's end; none where it is done at once.</summary>
    public abstract IEnumerator? Run(StoryEngine engine);

    /// <summary>The player has tapped while the story waits for this command: it comes to its end.</summary>
    public virtual void Skip(StoryEngine engine)
    {
    }

    /// <summary>A decimal number in a cell; what an empty one or a mistaken one stands for is up to the command.</summary>
    protected float Number(int cell, float otherwise)
    {
        if (Row.Arg(cell) is not (var text and not ""))
            return otherwise;
        if (float.TryParse(text, CultureInfo.InvariantCulture, out var number))
            return number;
        Log.Error($"Arg{cell}にて数値を入力してください");
        return otherwise;
    }

    protected bool Truth(int cell) => bool.TryParse(Row.Arg(cell), out var isTrue) && isTrue;
}
