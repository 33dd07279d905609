using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>An answer that the player can give. It counts when it has shown that it was touched.</summary>
public sealed class AdvUiSelectionCustom : Component
{
    private const string Selected = "Selected";
    private const float Shown = 0.98f;

    private Button _button = null!;
    private Image _image = null!;
    private StateMachine _animator = null!;
    private Label _text = null!;
    private Sprite? selectedSprite;
    private Sprite? _sprite;

    public bool IsPushed { get; private set; }

    public bool IsChosen => IsPushed && _animator.Progress >= Shown;

    /// <summary>Off, when another answer was touched.</summary>
    public bool IsOpen { set => _button.IsInteractable = value; }

    /// <summary>Without a text the row stays hidden.</summary>
    public void Show(string text)
    {
        _sprite ??= _image.Sprite;
        (Object.IsOn, IsPushed, IsOpen) = (text != "", false, true);
        (_text.Text, _image.Sprite) = (text, _sprite);
    }

    private void OnClick()
    {
        if (IsPushed)
            return;
        IsPushed = true;
        _image.Sprite = selectedSprite ?? _image.Sprite;
        _animator.Play(Selected);
    }
}
