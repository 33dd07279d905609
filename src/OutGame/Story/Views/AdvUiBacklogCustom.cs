using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Something that was said, in the log.</summary>
public sealed class AdvUiBacklogCustom : Component
{
    /// <summary>Heights of rows with one, two and more lines.</summary>
    private static readonly float[] Heights = [222, 282, 342];

    private static readonly Color ChoiceColor = new(1, 0.682353f, 0);

    private Label _words = null!;
    private StoryNamePlate _name = null!;

    public void Init(StoryLogEntry entry)
    {
        _words.Text = entry.Text;
        if (entry.IsChoice)
            _words.Color = ChoiceColor;
        _name.Show(entry.Name, null);
        var rectangle = Object.Rectangle!;
        rectangle.Size = rectangle.Size with { Y = Heights[Math.Min(entry.Text.Count(static x => x == '\n'), Heights.Length - 1)] };
    }
}
