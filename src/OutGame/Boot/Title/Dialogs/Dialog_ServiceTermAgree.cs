/*
 * Records consent by storing the present terms version before hiding. BackKey hides without
 * storing, and TitleMenuController.ServiceTerm tells the two apart by comparing versions
 * afterwards.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Lets the player read the terms and agree to them.</summary>
[Screen("MainTitle/Dialog_ServiceTermAgree")]
public class Dialog_ServiceTermAgree : Dialogbase
{
    public void OnClickTerm() => Dialog_WebView.Open(ApiCrypto.LegalUrl, "利用規約");

    public void OnClickPolicy() => Dialog_WebView.Open(ApiCrypto.PrivacyUrl, "プライバシー");

    public void OnClickOK()
    {
        AccountCredentials.AcceptedTermVersion = AccountCredentials.ServiceTermVersion;
        Hide();
    }

    public override void BackKey() => Hide();
}
