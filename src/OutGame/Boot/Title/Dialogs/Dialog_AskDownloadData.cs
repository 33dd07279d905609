/*
 * Shows the size of a download and keeps which button the player pressed. The caller hands the
 * byte count to SetData, waits until the dialog has closed and then reads Choice.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether to fetch what the game needs now, or everything. Only its buttons answer.</summary>
[Screen("MainTitle/Dialog_AskDownloadData")]
public class Dialog_AskDownloadData : Dialogbase
{
    private Label sizeViewText1 = null!;
    private Label sizeViewText2 = null!;
    private SceneObject enableAllDownloadObject = null!;
    private SceneObject disableAllDownloadObject = null!;

    public enum DownloadType
    {
        Cancel = 0,
        Apply = 1,
        All = 2,
    }

    /// <summary>
    /// Stays Cancel, the zero value, until a button is pressed, so a dialog that closes in another
    /// way counts as a refusal.
    /// </summary>
    public DownloadType Choice { get; private set; }

    /// <param name="size">In bytes.</param>
    public void SetData(long size)
    {
        sizeViewText1.Text = sizeViewText2.Text = $"ダウンロードサイズ：約 {DownloadSizeText.Of(size, "F1")}";
        (enableAllDownloadObject.IsOn, disableAllDownloadObject.IsOn) = (!BatchDownloadSystem.IsDone, BatchDownloadSystem.IsDone);
    }

    public void OnClickDecide() => Choose(DownloadType.Apply);

    public void OnClickCancel() => Choose(DownloadType.Cancel);

    public void OnAllDownloadClick() => Choose(DownloadType.All);

    public override void BackKey() => FadeManager.Instance.ShowErrorActionMessage();

    private void Choose(DownloadType choice)
    {
        // Stored before Hide, so that whoever waits for the closing finds the answer.
        Choice = choice;
        Hide();
    }
}
