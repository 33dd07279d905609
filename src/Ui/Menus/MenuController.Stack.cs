using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    private static readonly string HomePath = GetAssets_Path(DefineOutGameUI.HOME);

    /// <summary>The menu or dialog that lies over all others.</summary>
    public ScreenBase? TopScreen => Top?.BASE_OBJECT;

    /// <summary>Nothing is being opened or left, and nothing covers the screens.</summary>
    public bool IsQuiet => !IsLoadEndWait && !FadeManager.Instance.IsActive_ManagedFadeManager && !LoadingConnecting.IsViewing
        && Manager_MenuAndDialog.InstanceOrNone is not { IsEnableEvent: true } && TopScreen is not { CanNotAction: true }
        && !InGame_CommonNetworkErrorWindowManager.IsOpen && !IsFilmRunning;

    /// <summary>The menu or dialog that lies over all others when those on their way out have gone.</summary>
    private CasheObject? TopToStay => _CasheObj.FindLast(static x => x.BASE_OBJECT is not Dialogbase { IsHiding: true });

    /// <summary>The full path of a menu.</summary>
    public static string GetAssets_Path(string menuPath) => DefineOutGameUI.CONST_MENU_ROOTPATH + menuPath + DefineOutGameUI.CONST_FILETYPE;

    /// <summary>The topmost place of a screen in the stack; −1 when it is not there.</summary>
    public int SearchCashIndex(ScreenBase? screen) => _CasheObj.FindLastIndex(x => x.BASE_OBJECT == screen);

    public bool SearchCashObject(string path, out int index)
    {
        index = _CasheObj.FindLastIndex(x => x.SCREEN_PATH == path);
        return index >= 0;
    }

    /// <summary>Destroys a screen that is over, wherever it lies.</summary>
    public void Remove(ScreenBase screen)
    {
        if (SearchCashIndex(screen) is >= 0 and var place)
            DestroyEntry(place);
    }

    /// <summary>Destroys all screens above this place.</summary>
    public void RemoveAfterIndex(int selIndex)
    {
        if (selIndex < -1)
        {
            Log.Warning($"{PREFIX}RemoveAfterIndexにて異常な値が来たため処理しません{selIndex}");
            return;
        }
        while (_CasheObj.Count > selIndex + 1)
            DestroyEntry(selIndex + 1);
    }

    /// <summary>Puts the screens below this place out of sight.</summary>
    public void HideBeforIndex(int selIndex)
    {
        if (selIndex < 0)
            Log.Warning($"{PREFIX}HideBeforIndexにて異常な値が来たため処理しません{selIndex}");
        for (var i = selIndex - 1; i >= 0; i--)
            if (!_CasheObj[i].INIT_MENU_DATA.m_PermanentActive)
                _CasheObj[i].BASE_OBJECT.Object.IsOn = false;
    }

    /// <summary>Leaves no screen but home.</summary>
    public void AllClearCasheObj()
    {
        for (var i = _CasheObj.Count - 1; i >= 0; i--)
            if (_CasheObj[i].SCREEN_PATH != HomePath)
                DestroyEntry(i);
    }

    /// <summary>Forgets the lowest screen of this path without destroying it.</summary>
    public void RemoveCache(string path)
    {
        if (_CasheObj.Find(x => x.SCREEN_PATH == path) is { } entry)
            _CasheObj.Remove(entry);
        SetBackScreen_appropriate();
    }

    private CasheObject Push(ScreenBase screen, string path, bool isDialog, FadeManager.LoadingType loadingType, InitMenuData? settings = null)
    {
        var entry = new CasheObject(screen, path, isDialog, loadingType, settings ?? Top?.INIT_MENU_DATA.GetMenuData() ?? new InitMenuData());
        _CasheObj.Add(entry);
        return entry;
    }

    private void DestroyEntry(int index)
    {
        var screen = _CasheObj[index].BASE_OBJECT;
        _CasheObj.RemoveAt(index);
        screen.Object.Destroy();
    }
}
