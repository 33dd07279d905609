using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks how the opening film is to be shown. The back key takes what is chosen.</summary>
[Screen("Tutorial/Dialog_TutorialDisplaySelect")]
public sealed class Dialog_TutorialMovieSelect : Dialogbase
{
    private Toggle PortraitToggle = null!;

    /// <summary>Whether it stands upright.</summary>
    public bool GetSelect() => PortraitToggle.IsChosen;

    public override void BackKey() => OnclickDicede();

    private void OnclickDicede() => Hide();

    private void OnClickToggle(bool isChosen)
    {
        if (isChosen)
            AudioManager.InstanceOrNone?.Play("se_cmn_tap_small");
    }
}
