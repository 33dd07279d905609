namespace Orvel.Engine;

/// <summary>Toggles of which at most one is chosen.</summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> _toggles = [];

    /// <summary>Whether the player can put out the chosen one, so that none is left.</summary>
    public bool AllowsNone { get; set; }

    public IReadOnlyList<Toggle> Toggles => _toggles;

    public Toggle? Chosen => _toggles.Find(static x => x.IsChosen);

    internal void Add(Toggle toggle)
    {
        if (!_toggles.Contains(toggle))
            _toggles.Add(toggle);
        if (toggle.IsChosen)
            PutOutOthers(toggle, isSilent: true);
    }

    internal void Remove(Toggle toggle) => _toggles.Remove(toggle);

    internal void PutOutOthers(Toggle chosen, bool isSilent)
    {
        foreach (var toggle in _toggles.ToArray())
        {
            if (toggle == chosen)
                continue;
            if (isSilent)
                toggle.ChooseSilently(false);
            else
                toggle.IsChosen = false;
        }
    }
}
