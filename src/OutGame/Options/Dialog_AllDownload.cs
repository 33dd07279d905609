using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks before everything is fetched that has not been needed yet. Only its buttons answer.</summary>
[Screen(DefineOutGameUI.DIALOG_ALL_DOWNLOAD_DATA)]
public sealed class Dialog_AllDownload : Dialog_Question
{
    private Label _sizeView = null!;

    /// <param name="size">In bytes.</param>
    public void SetData(long size) => _sizeView.Text = $"ダウンロードサイズ：約 {DownloadSizeText.Of(size, "F1")}";

    public void OnCancel() => Hide();

    public override void BackKey() => FadeManager.Instance.ShowErrorActionMessage();
}
