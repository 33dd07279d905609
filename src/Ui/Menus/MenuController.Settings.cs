/*
 * Builds the dark back screen, header and footer, and applies a screen's InitMenuData to
 * everything around it. The Init_ methods only put a routine into _init; OnFrame steps it until
 * the parts exist. InitHeaderFooter then finds the screen in the stack, stores its data there, and
 * InitHeaderFooter_Util sends that to the bars, music, background and masks. The text for the
 * crash report, which OnCreated registers, is put together here too.
 */
using System.Collections;
using System.Globalization;
using Orvel.Engine;
using static Orvel.Game.InitMenuData;

namespace Orvel.Game;

public partial class MenuController
{
    private const string BackScreenPath = DefineOutGameUI.CONST_MENU_ROOTPATH + "MenuParts/BlackoutBackScreen" + DefineOutGameUI.CONST_FILETYPE;
    private const string HeaderPath = DefineOutGameUI.CONST_MENU_ROOTPATH + "HeaderFooter/Header" + DefineOutGameUI.CONST_FILETYPE;
    private const string FooterPath = DefineOutGameUI.CONST_MENU_ROOTPATH + "HeaderFooter/Footer" + DefineOutGameUI.CONST_FILETYPE;

    /// <summary>
    /// Null until the load has called back, and still null if it failed; InitHeaderFooter_Util then
    /// stops early.
    /// </summary>
    private MenuBar? _Header;
    private MenuBar? _Footer;

    /// <summary>Header or footer are on their way to another screen.</summary>
    public virtual bool HeaderFooterLock => _Header is { IsInputLock: true } || _Footer is { IsInputLock: true };

    /// <summary>What was to be made at the start is there.</summary>
    public bool IsEndInit => _init == null && _BackScreen != null;

    /// <summary>
    /// Shares the single _init field with Init_HeaderFooter: starting one while the other still
    /// runs replaces it, and the replaced routine is stepped no further.
    /// </summary>
    public void Init_BackScreen() => _init = MakePart<BlackoutBackScreen>(BackScreenPath, _MenuRoot, "backScreen", screen =>
    {
        _BackScreen = screen;
        HideBackScreen();
    });

    public void Init_HeaderFooter() => _init = MakeHeaderFooter();

    /// <summary>Says how everything round a screen looks while it is on top.</summary>
    public void InitHeaderFooter(ScreenBase target, InitMenuData data)
    {
        // SearchCashIndex gives −1 for a screen that is not in the stack, and the call then does
        // nothing.
        if (SearchCashIndex(target) is not (>= 0 and var index))
            return;
        _CasheObj[index].INIT_MENU_DATA = data;
        InitHeaderFooter_Util(target, index, data);
    }

    /// <summary>Changes only the tab that is marked.</summary>
    public void InitHeaderFooter(ScreenBase target, ACTIVE_FOOTER_MENU menu)
    {
        if (SearchCashIndex(target) is not (>= 0 and var index))
            return;
        // Changes the stored data in place, so whatever TakeOver has filled in before is kept.
        _CasheObj[index].INIT_MENU_DATA.m_ActiveFooterMenu = menu;
        InitHeaderFooter_Util(target, index, _CasheObj[index].INIT_MENU_DATA);
    }

    /// <summary>Where there is neither header nor footer, as on the title, there is nothing to settle.</summary>
    public void InitHeaderFooter_Util(ScreenBase target, int index, InitMenuData data)
    {
        // Music, background and masks are skipped as well, but the data is already stored in the
        // stack entry by then.
        if (_Header == null || _Footer == null)
            return;
        _Header.Settle(data);
        _Footer.Settle(data);

        // Must come before music and background are read below. It writes into the stored data, so
        // gaps are filled through several levels: if entry 0 has OUT_HOME and entries 1 and 2 have
        // NONE, settling 1 and then 2 gives both OUT_HOME. The lowest entry has nothing to take
        // from.
        if (index > 0)
            TakeOver(data, _CasheObj[index - 1].INIT_MENU_DATA);
        if (data.m_Music != DefineAudio.BGM_ID.NONE)
            AudioManager.InstanceOrNone?.PlayBGM(data.m_Music);
        if (data.m_BackGroundData != null)
            SetBG(target, data.m_BackGroundData);
        // Dialogs are passed over: home with a dialog above it still counts as home, while home, a
        // menu and a dialog do not.
        SetPostProcessingVolumeActive(_CasheObj.FindLast(static x => !x.ISDIALOG)?.SCREEN_PATH == HomePath);
        _BG_BlackMask.IsOn = data.m_TypeBgMask == TYPE_BGMASK.BLACK;
        _BG_WhiteMask.IsOn = data.m_TypeBgMask == TYPE_BGMASK.WHITE;
        _backdrop.Refresh();
    }

    /// <summary>Header and footer; off while something is told over the screen.</summary>
    public bool HasBars { set => (_HeaderRoot.IsOn, _FooterRoot.IsOn) = (value, value); }

    /// <summary>What a screen leaves open stays as it is below.</summary>
    private static void TakeOver(InitMenuData data, InitMenuData below)
    {
        data.m_BackGroundData ??= below.m_BackGroundData;
        if (data.m_Music == DefineAudio.BGM_ID.NONE)
            data.m_Music = below.m_Music;
    }

    /// <summary>
    /// Runs the inner routines by hand, because HandStepping ignores what is yielded: yielding the
    /// header routine itself would never run it. The footer starts only when the header's routine
    /// has ended.
    /// </summary>
    private IEnumerator MakeHeaderFooter()
    {
        var header = MakePart<MenuBar>(HeaderPath, _HeaderRoot, "Header", x => _Header = x);
        while (header.MoveNext())
            yield return null;
        var footer = MakePart<MenuBar>(FooterPath, _FooterRoot, "Footer", x => _Footer = x);
        while (footer.MoveNext())
            yield return null;
    }

    /// <summary>
    /// The name serves only the log. On failure the callback is not called, so the field it would
    /// fill stays as it was.
    /// </summary>
    private IEnumerator MakePart<T>(string path, SceneObject root, string name, Action<T> made) where T : Component =>
        LoadPrefab(path, prefab => made(prefab.Make<T>(root)), error => Log.Error($"{PREFIX}読み込み失敗 [{name}] : {error}"));

    /// <summary>Where the player is and what the game knows of its surroundings; nothing that opens the account.</summary>
    private string DescribeForCrashReport()
    {
        var player = PlayerDataStore.DataStore.Player;
        (string Name, object? Value)[] values =
        [
            ("CashData_Last", Top?.ToString() ?? "NoCashData"),
            ("CashPath_Last", Top?.SCREEN_PATH ?? "NoCashPath"),
            ("CashPath_AllLog", string.Concat(_CasheObj.Select(static x => $"> {x.SCREEN_PATH}\n"))),
            ("Config_Host", ApiCrypto.ApiBaseAddress),
            ("Config_AssetVersion", ApiCrypto.AssetVersion),
            ("Config_DataLockVersion", ApiCrypto.DataLockVersion),
            ("DeepLink_absoluteURL", Device.LaunchAddress),
            ("DeepLink_DeeplinkURL", BootManager.DeeplinkURL),
            ("UserInfo_Name", player.name),
            ("UserInfo_ID", player.id),
            ("UserInfo_UID", player.uid),
            ("UserInfo_Gender", player.gender),
            ("UserInfo_StartUpTime", Clock.RealTime),
            ("TimeInfo_GameTime", ServerClock.Instance.GetNow()),
            ("TimeInfo_TerminalTime", Clock.Wall.GetLocalNow()),
            ("TimeInfo_TerminalTimeZone", TimeZoneInfo.Local.StandardName),
            ("TimeInfo_TerminalTimeZone_SupportsDaylightSavingTime", TimeZoneInfo.Local.SupportsDaylightSavingTime),
        ];
        // The invariant culture keeps numbers and times in one format whatever the device's
        // language; a null value leaves nothing after the colon.
        return string.Join("\n", values.Select(static x => string.Create(CultureInfo.InvariantCulture, $"{x.Name}: {x.Value}")));
    }
}
