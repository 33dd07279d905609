using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>Shows a page of the server over the battle.</summary>
public sealed class DialogInGame_WebView : InGameDialogBase
{
    private readonly Label _title = null!;
    private readonly WebView _page = null!;

    public void SetData(Uri url, string title)
    {
        _title.Text = title;
        _page.Load(url);
    }

    public void OnCloseButtonClicked() => Choose();

    /// <summary>Leads to the page before, then out.</summary>
    public override void BackKey()
    {
        if (!_page.GoBack())
            Choose();
    }
}
