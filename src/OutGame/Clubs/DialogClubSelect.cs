/*
 * Offers the clubs given to SetData on a fixed set of rows and ends with the agreed one in Chosen.
 * A tap opens DialogClubSelectConfirmation; without agreement there, this dialog stays open for
 * another choice.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The player chooses a club, once. Each choice is confirmed.</summary>
[Screen(DefineOutGameUI.DIALOG_CLUB_SELECT)]
public sealed class DialogClubSelect : Dialogbase
{
    private ClubSelectButtonImagePair[] clubSelectButtonImagePairs = [];

    /// <summary>None until the player has confirmed it.</summary>
    public _SD_ClubMaster? Chosen { get; private set; }

    public void SetData(_SD_ClubMaster[] clubs)
    {
        // With 3 clubs and 4 rows the last row is switched off; clubs beyond the number of rows
        // are not shown.
        for (var i = 0; i < clubSelectButtonImagePairs.Length; i++)
            if (clubSelectButtonImagePairs[i].Object.IsOn = i < clubs.Length)
                clubSelectButtonImagePairs[i].SetData(clubs[i], club => Confirm(club).Forget(this));
    }

    private async Task Confirm(_SD_ClubMaster club)
    {
        if (await Manager_MenuAndDialog.Instance.ShowDialog<DialogClubSelectConfirmation>(dialog => dialog.SetData(club)) is not { IsAgreed: true })
            return;
        Chosen = club;
        Hide();
    }
}
