using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The choice of a club is for good. Only the buttons answer.</summary>
[Screen(DefineOutGameUI.DIALOG_CLUB_SELECT_CONFIRMATION)]
public sealed class DialogClubSelectConfirmation : Dialog_Question
{
    private Label messageText = null!;

    public void SetData(_SD_ClubMaster club) =>
        messageText.Text = $"{club.name}で決定します\nよろしいですか？\n\n※決定後、スタイル派閥は\n 変更することができません。";

    public void OnReselect() => Hide();

    public override void BackKey()
    {
    }
}
