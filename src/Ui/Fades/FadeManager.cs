using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// The overlays that hide every change of scene or screen. They lie on a canvas of their own over all cameras and stay when
/// the scene changes.
/// </summary>
public sealed partial class FadeManager : PersistentSingleton<FadeManager>
{
    private const string PREFIX = "[FadeManager]";

    private static readonly string[] noUseTapEffectSceneList =
        [DefineScene.CONST_ADVENTURE, DefineScene.CONST_INGAME_MAIN, DefineScene.CONST_INGAME_MATCH, DefineScene.CONST_INGAME_COOP];

    private FadeBase whiteFade = null!;
    private FadeBase blackFade = null!;
    private FadeBase loading = null!;
    private FadeBase loading_half = null!;
    private DownLoading downloading = null!;
    private DialogErrorAction dialogErrorAction = null!;
    private TutorialFirstFade tutorialFirstFade = null!;
    private SceneObject errorDialogSetPlace = null!;

    private LoadingType _loadingType;

    /// <summary>Any overlay is to be seen.</summary>
    public bool IsActive_ManagedFadeManager => IsActive_Loading || downloading.IsShown || whiteFade.IsShown || blackFade.IsShown;

    /// <summary>How many loading views there have been. Who waits for the end of one must not wait for the next.</summary>
    public int LoadingCount { get; private set; }

    public bool IsActive_Loading => LoadingView is { IsShown: true };

    /// <summary>Fully shown.</summary>
    public bool IsDisplay_Loading => LoadingView is { IsActiveFade: true };

    public bool IsFadeIn_Loading => LoadingView is { IsFadeIn: true };

    public bool IsFadeOut_Loading => LoadingView is { IsFadeOut: true };

    public bool IsActive_DownLoading => downloading.IsShown;

    public bool IsDisplay_DownLoading => downloading.IsActiveFade;

    public bool IsFadeIn_DownLoading => downloading.IsFadeIn;

    public bool IsFadeOut_DownLoading => downloading.IsFadeOut;

    public bool IsActive_WhiteFade => whiteFade.IsShown;

    public bool IsActive_BlackFade => blackFade.IsShown;

    private FadeBase? LoadingView => _loadingType switch
    {
        LoadingType.LongLoading => loading,
        LoadingType.shortLoading => loading_half,
        _ => null,
    };

    /// <summary>Covers the screen until <see cref="EndLoading"/>. One loading view at a time.</summary>
    /// <param name="isResourceUnloadAndcallGCCollect">Lets go of unused resources as soon as the screen is covered.</param>
    public void StartLoading(LoadingType Type, bool isResourceUnloadAndcallGCCollect = false)
    {
        if (Type == _loadingType)
            Log.Warning($"{PREFIX}===== CantStartLoading(同じタイプのローディングを試みています)\n[{Type}]");
        else if (_loadingType != LoadingType.None)
            Log.Error($"{PREFIX}===== CantStartLoading(別のローディングが実行中です。)\n前後の処理を確認してください[{_loadingType}]");
        else
        {
            _loadingType = Type;
            LoadingCount++;
            LoadingView?.Start_FadeIn(isResourceUnloadAndcallGCCollect);
        }
    }

    /// <summary>The loading view counts as shown until it has faded out.</summary>
    public void EndLoading()
    {
        if (LoadingView is { } view)
        {
            view.Start_FadeOut(() => _loadingType = LoadingType.None);
            if (view.IsFadeOut)
                Resources.ReleaseUnseen(view.CoveredFrame);
        }
        else
            Log.Error($"{PREFIX}===== CantEndLoading(ローディングが表示されておりません)\n前後の処理を確認してください[{_loadingType}]");
    }

    public void ForceEnd_Loading()
    {
        LoadingView?.ForceEnd();
        _loadingType = LoadingType.None;
    }

    /// <summary>
    /// Takes away what a scene leaves behind when an error ends it: the white or black that its next step would have lifted, and what
    /// error dialogs still ask. The loading view stays.
    /// </summary>
    public void ForgetScene()
    {
        whiteFade.ForceEnd();
        blackFade.ForceEnd();
        foreach (var dialog in errorDialogSetPlace.Children.ToArray())
            dialog.Destroy();
    }

    public void StartDownLoad() => downloading.Start_FadeIn();

    public void EndDownLoad() => downloading.Start_FadeOut();

    /// <summary>In megabytes.</summary>
    public void SetDownLoad_MaxSize(float totalSize) => downloading.SetMaxSize(totalSize);

    /// <inheritdoc cref="SetDownLoad_MaxSize"/>
    public void SetDownLoad_CurrentSize(float currentSize, float progress) => downloading.SetCurrentSize(currentSize, progress);

    /// <param name="_duration">Holds for later calls too; <see cref="FadeBase.DEFAULT_SET_FADETIME"/> keeps the last one.</param>
    public void WhiteFadeIn(float _duration = FadeBase.DEFAULT_SET_FADETIME, bool isResourceUnloadAndcallGCCollect = false)
    {
        whiteFade.SetFadeInTime(_duration);
        whiteFade.Start_FadeIn(isResourceUnloadAndcallGCCollect);
    }

    /// <inheritdoc cref="WhiteFadeIn"/>
    public void WhiteFadeOut(float _time = FadeBase.DEFAULT_SET_FADETIME)
    {
        whiteFade.SetFadeOutTime(_time);
        whiteFade.Start_FadeOut();
    }

    /// <summary>All white at once.</summary>
    public void WhiteSetFader() => whiteFade.SetActiveFade();

    /// <inheritdoc cref="WhiteFadeIn"/>
    public void BlackFadeIn(float _duration = FadeBase.DEFAULT_SET_FADETIME)
    {
        blackFade.SetFadeInTime(_duration);
        blackFade.Start_FadeIn();
    }

    /// <inheritdoc cref="WhiteFadeIn"/>
    public void BlackFadeOut(float _time = FadeBase.DEFAULT_SET_FADETIME)
    {
        blackFade.SetFadeOutTime(_time);
        blackFade.Start_FadeOut();
    }

    /// <summary>All black at once.</summary>
    public void BlackSetFader() => blackFade.SetActiveFade();

    public bool CheckWhiteFadeDisplaying() => whiteFade.IsActiveFade;

    public bool CheckWhiteFadeInEnd() => whiteFade.IsFadeIn;

    public bool CheckWhiteFadeOutEnd() => whiteFade.IsFadeOut;

    public bool CheckBlackFadeDisplaying() => blackFade.IsActiveFade;

    public bool CheckBlackFadeInEnd() => blackFade.IsFadeIn;

    public bool CheckBlackFadeOutEnd() => blackFade.IsFadeOut;

    /// <summary>Tells the player for a second that there is no way back now.</summary>
    public void ShowErrorActionMessage()
    {
        if (!dialogErrorAction.Object.IsOn)
            dialogErrorAction.Show();
    }

    public void TutorialFirstFadeStart() => tutorialFirstFade.Start_WhiteFadeOut();

    public bool CheckTutorialFirstFadeEnd() => tutorialFirstFade.isFinish;

    /// <summary>Error dialogs hang here: over all overlays and the touch cover.</summary>
    public SceneObject GetErrorDialogSetPlace() => errorDialogSetPlace;

    /// <summary>Scenes that show no effect where the player taps.</summary>
    public static bool IsNoUseTapScene(string sceneName) => noUseTapEffectSceneList.Contains(sceneName);

    protected override void OnCreated()
    {
        base.OnCreated();
        Scenes.Unloaded += MakeWay;
    }

    protected override void OnDestroyed()
    {
        Scenes.Unloaded -= MakeWay;
        base.OnDestroyed();
    }

    /// <summary>Behind the loading view the pictures of a scene go before those of the next one come.</summary>
    private void MakeWay(string scene)
    {
        if (LoadingView is { IsActiveFade: true } view)
            Resources.ReleaseUnseen(view.CoveredFrame);
    }
}
