using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>A plate with the name of who speaks.</summary>
public sealed class StoryNamePlate : Component
{
    private const int LongName = 11, LongNameSize = 28, Size = 34;

    private Label _text = null!;
    private Image _plate = null!;

    public string Name => _text.Text;

    /// <summary>An empty name hides the plate.</summary>
    public void Show(string name, Sprite? plate)
    {
        (_text.Text, _text.Size) = (name, name.Length < LongName ? Size : LongNameSize);
        if (plate != null)
            _plate.Sprite = plate;
        Object.IsOn = name != "";
    }
}
