/*
 * Opens the option menu, the notices and the account restore from the title's buttons, all of
 * which do nothing while the startup checks or a login are running.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The buttons of the title.</summary>
public sealed partial class TitleMenuController
{
    public void OnClick_TitleMenu() => Open<Dialog_OptionMenu>();

    public void OnClick_Notice()
    {
        if (!IsDisableTitleProcess)
            Dialog_WebView.Open(ApiCrypto.NewsUrl, DefineTexts.INFO_TITLE);
    }

    public void OnClick_RestoreAccount() => Open<Dialog_DataLinkage_Restore>();

    private void Open<T>() where T : Dialogbase
    {
        if (!IsDisableTitleProcess)
            Manager_MenuAndDialog.Instance.CreateDialog<T>();
    }
}
