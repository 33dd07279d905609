/*
 * Tells of a new box in the caller's words, since either the player's wish or the last prize can
 * bring it.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The box is full again.</summary>
[Screen(DefineOutGameUI.DIALOG_BOX_RESET)]
public sealed class BoxResetDialog : Dialog_OneButton
{
    private Label explanationText = null!;

    public void SetData(string explanation) => explanationText.Text = explanation;
}
