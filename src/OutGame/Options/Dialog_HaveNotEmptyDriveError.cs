using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>There is no room for all data.</summary>
[Screen(DefineOutGameUI.DIALOG_EMPTY_DRIVE_ERROR)]
public sealed class Dialog_HaveNotEmptyDriveError : Dialog_OneButton
{
    private Label _dataSizeText = null!;

    /// <param name="missing">In bytes.</param>
    public void SetDataSize(long missing) => _dataSizeText.Text = DownloadSizeText.Of(missing, "N1");
}
