/*
 * Fills one player's column from two match logs, setting each figure against the same figure of
 * the other player.
 */
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>What one of the two has done. The better figures are yellow.</summary>
public sealed class MatchResult_PlayerStats : Component
{
    private static readonly Color Better = new(1, 222 / 255f, 0);

    private readonly Label _name = null!, _damage = null!, _height = null!, _tricks = null!, _combo = null!, _blocks = null!;
    private readonly SceneObject _win = null!;

    public void SetUpView(string name, InGameLog own, InGameLog other, bool isWinner)
    {
        _name.Text = name.AsPlain();
        _win.IsOn = isWinner;
        Show(_damage, own.total_damage, other.total_damage);
        Show(_height, own.max_height, other.max_height);
        Show(_tricks, own.max_trick, other.max_trick);
        Show(_combo, own.max_combo, other.max_combo);
        Show(_blocks, own.max_block, other.max_block);
    }

    private static void Show(Label label, int own, int other)
    {
        label.Text = $"{own:#,0}";
        // Only a strictly higher figure is yellow, so a tie of 500 to 500 stays white on both
        // sides. Everything below the parent is coloured, so each figure needs a parent of its
        // own.
        foreach (var text in label.Object.Parent!.AllBelow<Label>()) // its unit too
            text.Color = own > other ? Better : Color.White;
    }
}
