using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    /// <summary>Ways back and ends of loading views, strictly one after another.</summary>
    private readonly Queue<(ScreenBase Screen, IEnumerator Steps)> _queue = new();

    private const float BrightensIn = 0.2f;

    /// <summary>Seconds that a menu waits for its pictures before it is seen; some may have to come from a server.</summary>
    private const float PatienceForPictures = 1;

    /// <summary>Within so many frames after a dialog has gone, whoever has waited for its answer leads on. The back key waits for that.</summary>
    private const int FramesToLeadOn = 2;

    private long _dialogWentAt = -FramesToLeadOn;
    private bool _isBackAsked;

    private IEnumerator? _loadKeyAction;

    /// <summary>Screens that are on their way out or in may ask whether that is over.</summary>
    public bool IsLoadEndWait => _loadKeyAction != null || _queue.Count > 0;

    /// <summary>Removes a screen and shows what lies below it. A finger that is lifted meanwhile opens nothing from there any more.</summary>
    public void BackCashe(ScreenBase? target)
    {
        if (Enqueue(target, GoBack, "BackCashe"))
            target.TakesTouches = false;
    }

    /// <summary>
    /// Ends the loading view over a menu whose content is ready. Every menu that opens behind one has to call this, or the
    /// player keeps looking at the curtain.
    /// </summary>
    public void EndLoading(ScreenBase? target)
    {
        Enqueue(target, EndLoadingOf, "EndLoading");
        if (_loadKeyAction == null && _queue.Count == 1)
            RunOperations();
    }

    /// <summary>Takes the back key for something that lies over all screens.</summary>
    public Action? BackKeyAbove { get; set; }

    /// <summary>A film leads on by itself: there is no way back meanwhile.</summary>
    public static bool IsFilmRunning { get; set; }

    /// <summary>The player wants to go back: by the back key, or by the footer's button.</summary>
    public void CallBackKey()
    {
        if (BackKeyAbove != null)
            BackKeyAbove();
        else if (IsFilmRunning)
            Log.Warning($"{PREFIX}CallBackKey : 動画再生中のバックキー操作は禁止されています");
        else if (IsEnableMenuController && Tutorial.Instance.IsInTutorial && Top != null && !Tutorial.BackKeyAllowedScreens.Contains(Top.SCREEN_PATH))
            RefuseBackKey("チュートリアル中のバックキー操作は禁止されています");
        else if (Top == null || FadeManager.Instance.IsActive_ManagedFadeManager || LoadingConnecting.IsViewing || Top.SCREEN_PATH == GetAssets_Path(DefineOutGameUI.MATCH_START))
            RefuseBackKey("バックキー操作は現在は禁止されています");
        else if (TouchGuardManager.InstanceOrNone is { IsGuardScreen: true })
            RefuseBackKey("タッチガードが有効な時にバックキー操作は禁止されています");
        else
            PressBackKey(Top.BASE_OBJECT);
    }

    private void MindBackKey()
    {
        _isBackAsked |= Input.BackWentDown && !InGame_CommonNetworkErrorWindowManager.IsOpen;
        if (!_isBackAsked || Clock.Frame <= _dialogWentAt + FramesToLeadOn)
            return;
        _isBackAsked = false;
        CallBackKey();
    }

    /// <summary>
    /// Leaves a screen, and sounds like the button that would have done it. A dialog on its way out has its answer already.
    /// </summary>
    private static void PressBackKey(ScreenBase screen)
    {
        if (screen.CanNotAction)
            return;
        screen.BackKey();
        if (screen.HasAnsweredBackKey)
            AudioManager.InstanceOrNone?.Play(DefineAudio.ASSETNAME_SE_SYSTEM_BTNCANCEL);
    }

    /// <summary>Saves what the player has edited on any open screen, as if he had left it.</summary>
    private async Task SaveAll()
    {
        TextField.Edited?.Release();
        foreach (var entry in _CasheObj.ToArray())
            if (entry.INIT_MENU_DATA.m_FooterHeaderMoveRoutine?.Invoke() is { } leaving)
                await Delay.Until(() => !leaving.MoveNext(), EndToken);
    }

    private static void RefuseBackKey(string reason)
    {
        Log.Info($"{PREFIX}CallBackKey : {reason}");
        FadeManager.Instance.ShowErrorActionMessage();
    }

    private bool Enqueue([NotNullWhen(true)] ScreenBase? target, Func<ScreenBase, IEnumerator> steps, string name)
    {
        if (target == null || _queue.Any(x => x.Screen == target))
        {
            Log.Warning($"{PREFIX}{name} : 処理が実行できない状態だったため実行できませんでした\n{target == null} | {_loadKeyAction != null}");
            return false;
        }
        _queue.Enqueue((target, steps(target)));
        return true;
    }

    private void RunOperations()
    {
        if (_loadKeyAction == null && _queue.TryDequeue(out var next))
            _loadKeyAction = next.Steps;
        HandStepping.Step(ref _loadKeyAction);
    }

    private IEnumerator GoBack(ScreenBase target)
    {
        if (SearchCashIndex(target) is var index && index < 0)
        {
            Log.Warning($"{PREFIX}キャッシュが存在しないためバックキーの処理が実行できませんでした");
            yield break;
        }
        var settings = _CasheObj[index].INIT_MENU_DATA;
        var leaving = settings.m_FooterHeaderMoveRoutine?.Invoke();
        while (leaving?.MoveNext() == true)
            yield return null;
        settings.m_FooterHeaderMoveCallback?.Invoke();
        var (background, patience) = (LoadBackgroundBelow(target), Clock.RealTime + PatienceForPictures);
        while (!background.IsCompleted && Clock.RealTime < patience)
            yield return null;

        Remove(target);
        if (target is Dialogbase)
            _dialogWentAt = Clock.Frame;
        ShowFromTop();
        if (Top is not { } top)
            yield break;
        top.BASE_OBJECT.BackCash_Call();
        InitHeaderFooter_Util(top.BASE_OBJECT, _CasheObj.IndexOf(top), top.INIT_MENU_DATA);
    }

    /// <summary>Shows the dialogs on top again, and the first menu below them.</summary>
    private void ShowFromTop()
    {
        SetBackScreen_appropriate();
        for (var i = _CasheObj.Count - 1; i >= 0; i = Math.Min(i, _CasheObj.Count) - 1)
        {
            var entry = _CasheObj[i];
            entry.BASE_OBJECT.Object.IsOn = true;
            ShowAgain(entry);
            if (!entry.ISDIALOG)
                return;
        }
    }

    private static void ShowAgain(CasheObject entry)
    {
        if (!entry.ISNEEDINIT)
        {
            entry.BASE_OBJECT.Show();
            return;
        }
        var init = entry.ISINITACTION;
        entry.SetInitInfo(false, null);
        init?.Invoke();
    }

    private IEnumerator EndLoadingOf(ScreenBase target)
    {
        var patience = Clock.RealTime + PatienceForPictures;
        while (_loadBackGround != null || (Clock.RealTime < patience && IsAwaitingPictures(target)))
            yield return null;
        if (!target.IsAlive())
            yield break;
        if (target.Object.Parent != _MenuRoot)
        {
            target.Object.SetParent(_MenuRoot);
            target.Object.MoveToFront();
        }
        var fades = FadeManager.Instance;
        if (fades.IsActive_WhiteFade)
            fades.WhiteFadeOut(BrightensIn);
        if (fades.IsActive_Loading)
            fades.EndLoading();
        var view = fades.LoadingCount;
        while (fades.IsActive_Loading && fades.LoadingCount == view)
            yield return null;
        if (target.IsAlive())
            target.EndLoading();
    }

    /// <summary>The loading view could open on a menu without them.</summary>
    private static bool IsAwaitingPictures(ScreenBase menu) =>
        FadeManager.Instance.IsActive_Loading && menu.IsAlive() && menu.AllBelow<Image>().Any(static image => image.IsAwaitingSprite());
}
