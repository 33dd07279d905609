using System.Collections;

namespace Orvel.Game;

public partial class MenuController
{
    /// <summary>Lies right below the dialog on top and darkens everything else.</summary>
    private BlackoutBackScreen? _BackScreen;

    public bool SetBackScreenInteractive
    {
        set => _BackScreen?.SetInteractive = value;
    }

    /// <summary>Opens a dialog over what is there.</summary>
    /// <param name="dialogPath">Without folder and extension; the one that the class names unless another is given.</param>
    /// <param name="backScreenSeq">Whether the rest of the screen gets dark.</param>
    public IEnumerator CreateDialog<T>(Action<T>? callback, Action<DefineNetwork.ErrorCode>? errorCallback = null, string? dialogPath = null, bool backScreenSeq = true) where T : Dialogbase
    {
        using var guard = new TouchGuardScope();
        foreach (var _ in ShowLoading(DefineFadeTypes.CheckFadeMode_Dialog()))
            yield return null;
        T? dialog = null;
        var creation = CreateUIObject<T>(GetDialog_Path(dialogPath ?? ScreenAttribute.PathOf<T>()), _MenuRoot, made => dialog = made, errorCallback);
        while (creation.MoveNext())
            yield return null;
        if (dialog == null)
            yield break;
        if (backScreenSeq)
            SetBackScreen(Top!.BASE_OBJECT);
        callback?.Invoke(dialog);
    }

    /// <summary>Opens a dialog over everything, loading views included.</summary>
    public IEnumerator CreateErrorDialog<T>(string dialogPath, Action<T>? callback, Action<DefineNetwork.ErrorCode>? errorCallback = null) where T : class =>
        CreateUIObject<T>(GetDialog_Path(dialogPath), FadeManager.Instance.GetErrorDialogSetPlace(), dialog =>
        {
            SetBackScreen_ForLastSibling(Top!.BASE_OBJECT);
            callback?.Invoke(dialog);
        }, errorCallback);

    /// <summary>A dialog has begun to leave: what will be on top without it turns bright.</summary>
    public void HideDialog()
    {
        if (TopToStay is { ISDIALOG: true } dialog)
            SetBackScreen(dialog.BASE_OBJECT);
        else
            _BackScreen?.Leave();
    }

    public void ClearAllDialog()
    {
        foreach (var dialog in _CasheObj.Select(static x => x.BASE_OBJECT).OfType<Dialogbase>().ToArray())
            dialog.Hide();
    }

    /// <summary>Darkens everything below a dialog; a tap beside it counts as its back key.</summary>
    public void SetBackScreen(ScreenBase screen)
    {
        if (_BackScreen is not { Object: var back })
            return;
        if (screen.Object.Parent != back.Parent)
        {
            SetBackScreen_ForLastSibling(screen);
            return;
        }
        var index = screen.Object.SiblingIndex;
        back.SiblingIndex = index > back.SiblingIndex ? index - 1 : index;
        ShowBackScreen(screen);
    }

    /// <summary>Darkens all screens for one that lies elsewhere.</summary>
    public void SetBackScreen_ForLastSibling(ScreenBase screen)
    {
        if (_BackScreen == null)
            return;
        _BackScreen.Object.MoveToFront();
        ShowBackScreen(screen);
    }

    /// <summary>Darkens everything below a dialog on top, or nothing.</summary>
    public void SetBackScreen_appropriate()
    {
        if (TopToStay is { ISDIALOG: true } dialog)
            SetBackScreen(dialog.BASE_OBJECT);
        else
            HideBackScreen();
    }

    /// <summary>Lifts a screen out of the order of the others, with the dark below it.</summary>
    public void AddDialogCanvas(ScreenBase target, int addOrderInLayer)
    {
        DefineLayers.SettingOverrideSortingLayer(target.Object, addOrderInLayer + target.Object.SiblingIndex);
        SetBackScreen(target);
        _BackScreen?.CanvasSetting(addOrderInLayer + _BackScreen.Object.SiblingIndex);
    }

    private static string GetDialog_Path(string dialogPath) => DefineOutGameUI.CONST_DIALOG_ROOTPATH + dialogPath + DefineOutGameUI.CONST_FILETYPE;

    private void ShowBackScreen(ScreenBase screen)
    {
        _BackScreen!.ClickScreenAction = () => PressBackKey(screen);
        _BackScreen.Object.IsOn = true;
        _BackScreen.Stay();
    }

    private void HideBackScreen()
    {
        if (_BackScreen == null)
            return;
        _BackScreen.Object.IsOn = false;
        _BackScreen.SetInteractive = false;
    }
}
