/*
 * Shows the picture of the club given to SetData, which ClubSelectSequencer calls only after the
 * request to join has succeeded.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The player belongs to his club now.</summary>
[Screen(DefineOutGameUI.DIALOG_CLUB_DECISION)]
public sealed class DialogClubDecision : Dialog_OneButton
{
    private Image clubImage = null!;

    public void SetData(_SD_ClubMaster club) => clubImage.ShowPicture(DefinePaths.GetFactionImagePath(club.image_id)).Forget(this);
}
