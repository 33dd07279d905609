using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Is this the friend who has invited the player?</summary>
[Screen(DefineOutGameUI.DIALOG_CONFIRM_INVITER_USER)]
public sealed class ConfirmInviterUserDialog : Dialog_Question
{
    private Label userName = null!;
    private Label userRank = null!;

    public void SetData(string name, int rank) => (userName.Text, userRank.Text) = (name.AsPlain(), $"{rank}");
}
