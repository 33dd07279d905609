namespace Orvel.Engine;

/// <summary>What the slots of a figure show: by its skin, by motions, and by code, which has the last word.</summary>
internal sealed class Outfit
{
    private readonly Skeleton _skeleton;
    private readonly Attachment?[] _shown;
    private readonly string?[] _names;
    private readonly bool[] _isSetByCode;
    private Skin _skin;

    public Outfit(Skeleton skeleton, string skin)
    {
        _skeleton = skeleton;
        _shown = new Attachment?[skeleton.Slots.Length];
        _names = new string?[skeleton.Slots.Length];
        _isSetByCode = new bool[skeleton.Slots.Length];
        _skin = skeleton.FindSkin(skin);
        Reset();
    }

    /// <summary>From the back to the front.</summary>
    public ReadOnlySpan<Attachment?> Shown => _shown;

    /// <summary>Changes the skin; slots that show something else than their first attachment keep it.</summary>
    public void Wear(string skin)
    {
        var before = Enumerable.Range(0, _names.Length).Select(FirstName).ToArray();
        _skin = _skeleton.FindSkin(skin);
        for (var i = 0; i < _names.Length; i++)
            Put(i, _names[i] == before[i] ? FirstName(i) : _names[i]);
    }

    public void Reset()
    {
        Array.Clear(_isSetByCode);
        for (var i = 0; i < _names.Length; i++)
            Put(i, FirstName(i));
    }

    public string? NameIn(int slot) => _names[slot];

    /// <summary>Whether the slot, or one that takes part in it, has an attachment of this name.</summary>
    public bool Has(int slot, string name)
    {
        for (var i = 0; i < _shown.Length; i++)
            if ((i == slot || _skeleton.Slots[i].Leader == slot) && Find(i, name) != null)
                return true;
        return false;
    }

    /// <summary>Shows an attachment until code says otherwise. Given its first one, the slot follows the motions again.</summary>
    public void ShowByCode(int slot, string? name)
    {
        _isSetByCode[slot] = name != FirstName(slot);
        Put(slot, name);
    }

    public void ShowByMotion(int slot, string name)
    {
        if (!_isSetByCode[slot] && _names[slot] != name && (name == "none" || Has(slot, name)))
            Put(slot, name);
    }

    private void Put(int slot, string? name)
    {
        if (_skeleton.Slots[slot].Leader >= 0)
            return;
        _names[slot] = name;
        for (var i = 0; i < _shown.Length; i++)
            if (i == slot || _skeleton.Slots[i].Leader == slot)
                _shown[i] = name == null ? null : Find(i, name);
    }

    private Attachment? Find(int slot, string name) => _skin.Find(slot, name) ?? _skeleton.Skins[0].Find(slot, name);

    private string? FirstName(int slot) => First(_skin, slot) ?? First(_skeleton.Skins[0], slot);

    private string? First(Skin skin, int slot)
    {
        for (var i = 0; i < _shown.Length; i++)
            if ((i == slot || _skeleton.Slots[i].Leader == slot) && skin.Attachments[i] is [var first, ..])
                return first.Name;
        return null;
    }
}
