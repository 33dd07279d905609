using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Owns every screen outside the battle: menus and dialogs in one stack, the newest on top, with the header, the footer and
/// the background that they share. It calls neither <see cref="ScreenBase.Init"/> nor <see cref="ScreenBase.Show"/> of what
/// it opens; that is for whoever has asked for it.
/// </summary>
public partial class MenuController : SceneSingleton<MenuController>
{
    private const string PREFIX = "[MenuController] ";
    private const string CrashSection = "OutGameInfo";

    private readonly List<CasheObject> _CasheObj = [];

    private Canvas _uiRootCanvas = null!;
    private SceneObject _HeaderRoot = null!;
    private SceneObject _FooterRoot = null!;
    private SceneObject _MenuRoot = null!;
    private SceneObject _BG_Root = null!;

    /// <summary>A screen that lies in the scene from the start, below all others.</summary>
    private ScreenBase? _firstScreen;

    private IEnumerator? _init;

    /// <summary>Whether there are out-game screens at the moment.</summary>
    public static bool IsEnableMenuController => Scenes.Active == DefineScene.CONST_OUTGANE;

    public Canvas GetMenuRootCanvas => _uiRootCanvas;

    public SceneObject GetRootBG => _BG_Root;

    private CasheObject? Top => _CasheObj.LastOrDefault();

    protected override void OnCreated()
    {
        base.OnCreated();
        CrashReport.AddSection(CrashSection, DescribeForCrashReport);
        Errors.Raised += NoteError;
        Device.Finish = SaveAll;
        if (_firstScreen != null)
            Push(_firstScreen, _firstScreen.Object.Name, isDialog: false, FadeManager.LoadingType.None);
    }

    protected override void OnDestroyed()
    {
        CrashReport.RemoveSection(CrashSection);
        Errors.Raised -= NoteError;
        if (Device.Finish == SaveAll)
            Device.Finish = static () => Task.CompletedTask;
        _secondTap?.Dispose();
        base.OnDestroyed();
    }

    protected override void OnFrame()
    {
        HandStepping.Step(ref _init);
        HandStepping.Step(ref _loadBackGround);
        RunOperations();
        MindCurtain();
        MindSecondTap();
        MindBackKey();
    }
}
