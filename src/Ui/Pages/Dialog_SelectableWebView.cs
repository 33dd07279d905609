using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A notice that the player can keep from coming again today.</summary>
[Screen(DefineOutGameUI.DIALOG_SELECTABLE_WEBVIEW)]
public class Dialog_SelectableWebView : Dialog_NoticeWebView
{
    private const float TOGGLE_ENABLE_TEXT_ALPHA = 1, TOGGLE_DISABLE_TEXT_ALPHA = 0.8f;

    private Toggle displayRestrictionToggle = null!;
    private Label displayRestrictionText = null!;
    private Action<bool> _displayRestrictionProcess = null!;

    /// <param name="displayRestrictionProcess">Hears at the end whether the player has had enough of it.</param>
    /// <param name="callback">Called when the dialog has gone.</param>
    public void SetData(Uri url, string title, Action<bool> displayRestrictionProcess, Action? callback = null)
    {
        _displayRestrictionProcess = displayRestrictionProcess;
        displayRestrictionToggle.Changed.Add(ShowChoice);
        ShowChoice(false);
        SetData(url, title, callback);
    }

    public override void HideEvent()
    {
        _displayRestrictionProcess(displayRestrictionToggle.IsChosen);
        base.HideEvent();
    }

    private void ShowChoice(bool isOn) =>
        displayRestrictionText.Color = displayRestrictionText.Color.WithAlpha(isOn ? TOGGLE_ENABLE_TEXT_ALPHA : TOGGLE_DISABLE_TEXT_ALPHA);
}
