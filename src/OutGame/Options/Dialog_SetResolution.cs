/*
 * Names the chosen picture quality and, once the player decides, stores it and reboots the game.
 * SetData must come first, since it sets the type that is saved.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.OptionSettingManager;

namespace Orvel.OutGame;

/// <summary>The game starts anew with another quality.</summary>
[Screen(DefineOutGameUI.DIALOG_SET_RESOLUTION)]
public sealed class Dialog_SetResolution : Dialog_OneButton
{
    private Label resolutionText = null!;

    private ImageQuality type;

    public void SetData(ImageQuality type)
    {
        this.type = type;
        resolutionText.Text = type switch
        {
            ImageQuality.High => "高画質に変更",
            ImageQuality.Middle => "中画質に変更",
            _ => "低画質に変更",
        };
    }

    public async Task OnDecideButtonClicked()
    {
        // Locked first, so that no second press comes while saving. The save is awaited before the
        // reboot starts.
        SetInteractable(false);
        OptionSettingManager.Instance.saveData.imageQuality = type;
        await OptionSettingManager.Instance.Save();
        MenuController.Instance.Start(ToReboot.GoToReBootWithFade());
    }
}
