using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>The dialogs of the battle, each opened by its name. One that is still loading counts as open.</summary>
public partial class GameUIManager
{
    private readonly SceneObject _dialogLayer = null!, _dialogShade = null!;

    /// <summary>In the order in which they were opened; the last one has the back key.</summary>
    private readonly List<InGameDialogBase> _dialogs = [];
    private readonly Dictionary<string, Task<InGameDialogBase?>> _loadingDialogs = [];
    private const float DarkensIn = 4 / 30f, BrightensIn = 0.2f;
    private bool _isDark;

    public bool isDialogOpen => _loadingDialogs.Count > 0 || _dialogs.Count > 0;

    /// <summary>The uppermost that isn't leaving.</summary>
    internal InGameDialogBase? TopDialog => _dialogs.FindLast(static x => x.isOpen);

    /// <summary>What lies over everything else.</summary>
    protected SceneObject Front => _dialogLayer.Parent!;

    /// <summary>The notice of an event alone does not count.</summary>
    public bool isDialogOpenIgnoreNotification =>
        _loadingDialogs.Count > 0 || _dialogs.Exists(static x => x.dialogname != DefinePaths.INGAME_DIALOG_NOTIFICATION_EVENTQUESTVIEW);

    public bool CheckDialogLoading => _loadingDialogs.Count > 0;

    public bool IsDialogOpen(string name) => _loadingDialogs.ContainsKey(name) || Find(name) != null;

    /// <param name="otherwise">Called when the dialog cannot be shown, so that nobody waits for its answer.</param>
    public void OpenDialog(string name, Action? otherwise = null) => OpenDialog_Async<InGameDialogBase>(name, static _ => { }, otherwise);

    /// <summary>Opens a dialog and gives it what it has to tell. One that is open already is given it too.</summary>
    /// <inheritdoc cref="OpenDialog"/>
    public void OpenDialog_Async<T>(string name, Action<T> whenOpen, Action? otherwise = null) where T : InGameDialogBase =>
        OpenAndTell(name, whenOpen, otherwise).Forget(this);

    /// <summary>Tells all about a member and its skill.</summary>
    public void OpenSkillDetail(PartyMemberCharaManager member) => OpenDialog_Async<InGameSkillDetail>(DefinePaths.INGAME_DIALOG_SKILLDETAILVIEW, x => x.SetDatas(member));

    public void OpenTutorialDialog(string name) => OpenLesson(name, DefinePaths.INGAME_TUTORIAL_DIALOG_PREFABPATH(name)).Forget(this);

    public void OpenTutorialNavi(string name) =>
        OpenLesson(name, DefinePaths.CheckSpotTutorialNavi(name) ? DefinePaths.INGAME_SPOTTUTORIAL_NAVI_PREFABPATH(name) : DefinePaths.INGAME_TUTORIAL_NAVI_PREFABPATH(name)).Forget(this);

    public void CloseDialog(string name) => Find(name)?.Hide();

    public void CloseDialogAll()
    {
        foreach (var dialog in _dialogs.ToArray())
            dialog.Hide();
        CloseStamps();
        battleMain.OrvelBattleTouchManagerObj.CloseMenu();
    }

    /// <summary>Sounds as if the dialog had been closed by its button, and does as little while that takes no touch.</summary>
    public void DialogBackKey()
    {
        if (_dialogs.LastOrDefault() is not { CanNotAction: false } top)
            return;
        top.BackKey();
        if (!top.isOpen)
            battleMain.PlaySEMain(DefineAudio.ASSETNAME_SE_SYSTEM_BTNCANCEL);
    }

    internal void RemoveDialog(InGameDialogBase dialog)
    {
        _dialogs.Remove(dialog);
        PlaceShade();
    }

    /// <summary>The dark comes and goes with the dialogs.</summary>
    internal void FadeShade()
    {
        var isDark = _dialogs.Exists(static x => x is { IsShading: true, isOpen: true });
        if (isDark == _isDark)
            return;
        _isDark = isDark;
        Tween.StopAll(_dialogShade);
        Tween.Fade(_dialogShade, isDark ? 1 : 0, isDark ? DarkensIn : BrightensIn);
    }

    /// <summary>Darkens everything below the uppermost dialog.</summary>
    private void PlaceShade()
    {
        var uppermost = _dialogs.FindLast(static x => x.IsShading);
        _dialogShade.IsOn = uppermost != null;
        _dialogShade.MoveToFront();
        uppermost?.Object.MoveToFront();
    }

    private InGameDialogBase? Find(string name) => _dialogs.FindLast(x => x.dialogname == name);

    private async Task OpenAndTell<T>(string name, Action<T> whenOpen, Action? otherwise) where T : InGameDialogBase
    {
        if (await Open(name, DefinePaths.INGAME_DIALOG_PREFABPATH(name)) is T dialog)
            whenOpen(dialog);
        else
            otherwise?.Invoke();
    }

    /// <summary>A lesson goes on as if it had been read where it cannot be shown.</summary>
    private async Task OpenLesson(string name, string path)
    {
        if (await Open(name, path) == null)
            battleMain.uiController.OnCloseTutorialDialog();
    }

    /// <summary>Answers the dialog of that name; none when it cannot be made, which the log tells. One that is leaving is made anew.</summary>
    private Task<InGameDialogBase?> Open(string name, string path) =>
        Find(name) is { isOpen: true } open ? Task.FromResult<InGameDialogBase?>(open)
        : _loadingDialogs.TryGetValue(name, out var loading) ? loading
        : _loadingDialogs[name] = Load(name, path);

    private async Task<InGameDialogBase?> Load(string name, string path)
    {
        try
        {
            var dialog = await GameUIAssetsLoadHelper.LoadPrefabAndInstantiateAsync<InGameDialogBase>(path, _dialogLayer);
            dialog.Setup(battleMain);
            dialog.dialogname = name;
            _dialogs.Add(dialog);
            PlaceShade();
            dialog.Show();
            return dialog;
        }
        catch (ResourceException error)
        {
            Log.Error(error.Message);
            return null;
        }
        finally { _loadingDialogs.Remove(name); }
    }
}
