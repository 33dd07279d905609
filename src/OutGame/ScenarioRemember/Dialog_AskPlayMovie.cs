using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether the opening film is to be shown again, and how.</summary>
[Screen(DefineOutGameUI.DIALOG_ASK_PLAY_MOVIE)]
public class Dialog_AskPlayMovie : Dialog_Question
{
    private Toggle PortraitToggle = null!;

    /// <summary>Whether it stands upright.</summary>
    public bool GetSelect() => PortraitToggle.IsChosen;

    private void OnClickToggle(bool isChosen)
    {
        if (isChosen)
            AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_CMN_TAP_SMALL);
    }
}
