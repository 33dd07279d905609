/*
 * Opens one web page for each button, with its address from ApiCrypto and a title, and hands the
 * deletion of play data to the dialog that asks first.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Pages about the game and its rules, and the way to begin anew.</summary>
[Screen(DefineOutGameUI.OTHERS, IsCurtained = true)]
public sealed class Menu_Others : Menubase
{
    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        // Nothing is loaded here, so loading ends as soon as the header and footer are set.
        MenuController.Instance.EndLoading(this);
    }

    public void OnServiceRule() => Dialog_WebView.Open(ApiCrypto.LegalUrl, "利用規約");

    public void OnPrivacyPolicy() => Dialog_WebView.Open(ApiCrypto.PrivacyUrl, "プライバシーポリシー");

    public void OnConcession() => Dialog_WebView.Open(ApiCrypto.RightUrl, "権利表記");

    public void OnFundSettlement() => Dialog_WebView.Open(ApiCrypto.TransactionAndroidUrl, "法令に基づく表記");

    public void OnSpecificTransaction() => Dialog_WebView.Open(ApiCrypto.TradeLawUrl, "特定商取引法に基づく表記");

    public void OnStaff() => Dialog_WebView.Open(ApiCrypto.CreditUrl, "クレジット");

    /// <summary>
    /// The task lasts until the question is answered and, if agreed, the deletion has run.
    /// </summary>
    public Task OnDeletePlayData() => Dialog_DeletePlayData.AskAndDelete();
}
