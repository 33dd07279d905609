using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A page of the server. The back key leads to the page before, then out.</summary>
[Screen(DefineOutGameUI.DIALOG_WEBVIEW)]
public class Dialog_WebView : Dialogbase
{
    private Label titleText = null!;
    private WebView _webView = null!;
    private Action? _callback;

    /// <summary>Opens a page over what is there; nothing as long as the server has not told its address.</summary>
    public static void Open(Uri? url, string title)
    {
        if (url != null)
            Manager_MenuAndDialog.Instance.CreateDialog<Dialog_WebView>(dialog => dialog.SetData(url, title));
    }

    /// <summary>The same for an address out of the master tables.</summary>
    public static void Open(string address, string title)
    {
        if (address != "")
            Open(AddressOf(address), title);
    }

    /// <summary>The master tables may leave out the server.</summary>
    public static Uri AddressOf(string address) => new(ApiCrypto.ApiBaseAddress!, address);

    /// <param name="callback">Called when the dialog has gone.</param>
    public void SetData(Uri url, string title, Action? callback = null)
    {
        (titleText.Text, _webView.Title, _callback) = (title, title, callback);
        _webView.Load(url);
    }

    public void OnCloseButtonClicked() => Hide();

    public override void BackKey()
    {
        if (!_webView.GoBack())
            Hide();
    }

    public override void HideEvent()
    {
        _callback?.Invoke();
        base.HideEvent();
    }
}
