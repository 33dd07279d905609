/*
 * Opens and closes the pause menu with a clip for each direction. isOpen falls as soon as closing
 * begins, while the window stays on until the clip has ended, so isButtonDownIgnore covers the
 * closing animation too.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The pause menu.</summary>
public sealed class InGameMenuManager : Component
{
    private readonly ClipPlayer _clips = null!;
    private readonly SceneObject _window = null!;

    public OrvelBattleMain battleMainObj { get; set; } = null!;

    public bool isOpen { get; private set; }

    /// <summary>Still to be seen, touches are the menu's.</summary>
    public bool isButtonDownIgnore => _window.IsOn;

    public void OpenWindow()
    {
        isOpen = true;
        _window.IsOn = true;
        _clips.Play("UI_Dialog_In");
    }

    public void OnButtonClose()
    {
        battleMainObj.PlaySEMain("se_cmn_dialog_close");
        CloseFunc();
    }

    public void OnButtonRetry()
    {
        battleMainObj.PlaySEMain("se_cmn_tap_small");
        battleMainObj.uimanager.OpenDialog(DefinePaths.INGAME_DIALOG_RETRYCONFIRM);
    }

    public void BackKey() => OnButtonClose();

    protected override void OnFrame()
    {
        // Checked each frame, because nothing reports the end of the clip.
        if (!isOpen && !_clips.IsPlaying)
            _window.IsOn = false;
    }

    private void CloseFunc()
    {
        // A second close while the window fades would start the closing clip again.
        if (!isOpen)
            return;
        isOpen = false;
        _clips.Play("UI_Dialog_Out");
    }
}
