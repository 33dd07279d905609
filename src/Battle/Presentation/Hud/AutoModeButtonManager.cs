/*
 * Toggles the battle's auto mode and shows the matching face. SetUp has to run first, as the other
 * steps ask the battle for its mode.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The button that lets the battle play by itself.</summary>
public sealed class AutoModeButtonManager : Component
{
    private readonly InMainGameButton _press = null!;
    private readonly Image _face = null!;
    private readonly Sprite _onFace = null!, _offFace = null!;
    private OrvelBattleMain _battle = null!;

    public void SetUp(OrvelBattleMain driver)
    {
        _battle = driver;
        ResetView();
    }

    public void ResetView() => _face.Sprite = _battle.isAutoMode ? _onFace : _offFace;

    public void OnButton()
    {
        _battle.PlaySEMain(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
        _battle.ToggleAutoMode();
        // Reads the mode back from the battle instead of flipping the face, so the two agree.
        ResetView();
    }

    public bool isButtonDown() => _press.onButtonDown;

    /// <summary>
    /// Asking isButtonDown leaves the press standing; it is used up here.
    /// </summary>
    public void UseButtonDownReflesh() => _press.onButtonDown = false;
}
