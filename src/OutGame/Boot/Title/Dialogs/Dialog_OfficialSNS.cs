using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Leads to the pages where the game tells of itself elsewhere.</summary>
[Screen("MainTitle/Dialog_OfficialSNS")]
public sealed class Dialog_OfficialSNS : Dialog_OneButton
{
    private const string ORVEL_SOCIAL = "/webview/social", ORVEL_VIDEO = "/webview/video";

    public void OnClick_Social() => Dialog_WebView.Open(ORVEL_SOCIAL, "ひろば");

    public void OnClick_Video() => Dialog_WebView.Open(ORVEL_VIDEO, "動画");
}
