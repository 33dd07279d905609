using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Tells the player something. Its button or the back key closes it.</summary>
public class Dialog_IngameSingleButton : InGameDialogBase
{
    private readonly Label? _text;

    private Action? _closed;

    /// <param name="text">None leaves the prefab's.</param>
    public void SetData(Action closed, string? text = null)
    {
        _closed = closed;
        if (text != null)
            _text?.Text = text;
    }

    public void TapButton()
    {
        if (Choose())
            _closed?.Invoke();
    }

    public override void BackKey() => TapButton();
}
