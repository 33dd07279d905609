/*
 * Keeps a screen together with its path, its loading type and its menu data. The constructor
 * stores the menu data and leaves the rest to SetUp, which can also put another screen into the
 * same entry later. SetInitInfo then marks a screen whose initialisation is still to come.
 */
namespace Orvel.Game;

/// <summary>A screen in the menu controller's stack.</summary>
public sealed class CasheObject
{
    public CasheObject(ScreenBase screen, string path, bool isDialog, FadeManager.LoadingType loadingType, InitMenuData menuData)
    {
        INIT_MENU_DATA = menuData;
        SetUp(screen, path, isDialog, loadingType);
    }

    public ScreenBase BASE_OBJECT { get; private set; } = null!;

    /// <summary>The path that the screen was opened with.</summary>
    public string SCREEN_PATH { get; private set; } = "";

    public bool ISDIALOG { get; private set; }

    public FadeManager.LoadingType LOADING_TYPE { get; private set; }

    /// <summary>The screen was made ahead and is initialised when it is first seen.</summary>
    public bool ISNEEDINIT { get; private set; }

    /// <summary>That initialisation.</summary>
    public Action? ISINITACTION { get; private set; }

    public InitMenuData INIT_MENU_DATA { get; set; }

    /// <summary>
    /// Leaves INIT_MENU_DATA as it was, so an entry that gets another screen keeps the former data
    /// until that is set too.
    /// </summary>
    public void SetUp(ScreenBase screen, string path, bool isDialog, FadeManager.LoadingType loadingType)
    {
        (BASE_OBJECT, SCREEN_PATH, ISDIALOG, LOADING_TYPE) = (screen, path, isDialog, loadingType);
        // Drops an initialisation that belonged to the former screen; SetInitInfo must therefore
        // come after SetUp, or its action is lost.
        SetInitInfo(false, null);
    }

    public void SetInitInfo(bool needInit, Action? action) => (ISNEEDINIT, ISINITACTION) = (needInit, action);

    public override string ToString() =>
        $"{nameof(BASE_OBJECT)} : {BASE_OBJECT}\n" +
        $"{nameof(SCREEN_PATH)} : {SCREEN_PATH}\n{nameof(LOADING_TYPE)} : {LOADING_TYPE}\n" +
        $"{nameof(ISDIALOG)} : {ISDIALOG}\n" +
        $"{nameof(ISNEEDINIT)} : {ISNEEDINIT}\n" +
        $"{nameof(ISINITACTION)} is null?  : {ISINITACTION == null}\n";
}
