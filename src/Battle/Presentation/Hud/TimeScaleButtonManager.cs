/*
 * Shows the current speed as a picture and a caption, and passes a press on to the battle, which
 * holds the speed itself. SetUp must come first, since ResetView and OnButton read the battle it
 * stores.
 */
using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>The button for the speed of what runs by itself.</summary>
public sealed class TimeScaleButtonManager : Component
{
    private readonly InMainGameButton _press = null!;
    private readonly Button _button = null!;
    private readonly Image _face = null!;

    private readonly Label _caption = null!;

    /// <summary>For normal speed and the two fast ones.</summary>
    private readonly List<Sprite> _faces = [];
    private readonly List<string> _captions = [];
    private OrvelBattleMain _battle = null!;

    public void SetUp(OrvelBattleMain driver)
    {
        _battle = driver;
        ResetView();
    }

    public void ResetView()
    {
        // A flag past the last face shows the last one: with three faces, flag 3 gives index 2.
        // The captions share this index, so they need at least as many entries as the faces.
        var choice = Math.Min(_battle.GetTimeScaleFlag(), _faces.Count - 1);
        (_face.Sprite, _caption.Text) = (_faces[choice], _captions[choice]);
    }

    public void OnButton()
    {
        _battle.ToggleTimeScale();
        ResetView();
    }

    public bool isButtonDown() => _press.onButtonDown;

    public void UseButtonDownReflesh() => _press.onButtonDown = false;

    public void SetEnable(bool on) => _button.IsInteractable = on;
}
