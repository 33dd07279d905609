using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The toggles below stand for numbers, in their order; together they make a set of bits.</summary>
public sealed class ChipGroup : Component
{
    private ExtendToggle[] _chips = [];

    /// <summary>The number of the first one.</summary>
    private int _first;

    /// <summary>Choosing one puts out the others.</summary>
    private bool _isExclusive;

    /// <summary>The player has chosen, or taken back.</summary>
    public Signal Changed { get; } = new();

    /// <summary>The numbers that are chosen. Setting them tells nobody.</summary>
    public int Bits
    {
        get => _chips.Index().Sum(x => x.Item.IsChosen ? 1 << (x.Index + _first) : 0);
        set
        {
            foreach (var (index, chip) in _chips.Index())
                chip.ChooseSilently((value >> (index + _first) & 1) != 0);
        }
    }

    /// <summary>The one that is chosen, where only one can be.</summary>
    public int Number
    {
        get => BitOperations.TrailingZeroCount(Bits);
        set => Bits = 1 << value;
    }

    protected override void OnCreated()
    {
        _chips = [.. Object.AllBelow<ExtendToggle>(withInactive: true)];
        var group = _isExclusive ? Object.Add<ToggleGroup>() : null;
        foreach (var chip in _chips)
        {
            chip.Group = group;
            chip.Changed.Add(_ => Changed.Raise());
        }
    }
}
