using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

public partial class MenuController
{
    /// <summary>
    /// Opens a menu over all others. One that is open already comes to the top again and is handed over as it is. The prefab
    /// loads while the curtain closes.
    /// </summary>
    /// <param name="menuPath">Without folder and extension; the one that the class names unless another is given.</param>
    public IEnumerator CreateMenu<T>(Action<T>? callback, Action<DefineNetwork.ErrorCode>? errorCallback = null, string? menuPath = null) where T : Menubase
    {
        using var guard = new TouchGuardScope();
        using var opening = new MethodsScope(() => _openings++, () => _openings--);
        var path = GetAssets_Path(menuPath ?? ScreenAttribute.PathOf<T>());
        Prefab? prefab = null;
        var preparation = LoadPrefab(path, loaded => prefab = loaded, errorCallback);
        preparation.MoveNext();
        var loadingType = DefineFadeTypes.CheckFadeMode(typeof(T));
        foreach (var _ in ShowLoading(loadingType))
            yield return null;
        while (preparation.MoveNext())
            yield return null;
        if (prefab == null)
            yield break;

        if (ScreenAttribute.Of(typeof(T)).IsRoot)
            AllClearCasheObj();
        HideBackScreen();
        if (SearchCashObject(path, out var index) && _CasheObj[index].ISNEEDINIT)
        {
            RemoveAfterIndex(index - 1);
            index = -1;
        }
        if (index >= 0)
        {
            RemoveAfterIndex(index);
            Await(_CasheObj[index].BASE_OBJECT);
        }
        else
        {
            Make<T>(prefab, path, _MenuRoot);
            index = _CasheObj.Count - 1;
        }

        var menu = _CasheObj[index].BASE_OBJECT.Object;
        if (loadingType == FadeManager.LoadingType.shortLoading)
        {
            menu.SetParent(_BG_Root);
            menu.MoveToBack();
        }
        menu.IsOn = true;
        HideBeforIndex(index);
        callback?.Invoke(menu.Get<T>()!);
    }

    /// <summary>Fetches a menu that the player will probably open next.</summary>
    public void LoadAhead<T>(InitMenuData.BackGroundData? background = null) where T : Menubase => LoadAhead(ScreenAttribute.PathOf<T>(), background);

    /// <inheritdoc cref="LoadAhead{T}"/>
    public void LoadAhead(string menuPath, InitMenuData.BackGroundData? background = null)
    {
        AssetBundleManager.Instance.LoadAsset_ToTask<Prefab>(GetAssets_Path(menuPath)).Forget(this);
        if (background != null)
            LoadBackGround_Sprite(background).Forget(this);
    }

    /// <summary>Makes a menu ahead, out of sight. The callback initialises it when the player first comes back to it.</summary>
    public IEnumerator CreateMenu_ForBoot<T>(Action<T>? createAfterAction, Action<T>? callback, Action<DefineNetwork.ErrorCode>? errorCallback = null) where T : Menubase =>
        CreateUIObject<T>(GetAssets_Path(ScreenAttribute.PathOf<T>()), _MenuRoot, menu =>
        {
            var entry = Top!;
            entry.BASE_OBJECT.Object.IsOn = false;
            createAfterAction?.Invoke(menu);
            entry.SetInitInfo(true, () => callback?.Invoke(menu));
        }, errorCallback);

    /// <summary>Makes a screen and puts it on top of the stack.</summary>
    public IEnumerator CreateUIObject<T>(string assetsPath, SceneObject parent, Action<T>? callback, Action<DefineNetwork.ErrorCode>? errorCallback = null) where T : class =>
        LoadPrefab(assetsPath, prefab => callback?.Invoke(Make<T>(prefab, assetsPath, parent)), errorCallback);

    /// <param name="callBack">Not called any more when the scene has ended meanwhile, or what it makes would stay in the next one.</param>
    public virtual IEnumerator LoadPrefab(string assetsPath, Action<Prefab>? callBack, Action<DefineNetwork.ErrorCode>? errorCallBack = null)
    {
        var hasAnswered = false;
        Prefab? prefab = null;
        AssetBundleManager.Instance.LoadPrefab(assetsPath, (_, loaded) => (hasAnswered, prefab) = (true, loaded), (name, error, message, status) =>
        {
            hasAnswered = true;
            LoadFailure.Write(name, error, message, status);
            errorCallBack?.Invoke(DefineNetwork.ErrorCode.NetworkError);
        });
        while (!hasAnswered)
            yield return null;
        if (prefab != null)
            callBack?.Invoke(prefab);
    }

    private T Make<T>(Prefab prefab, string path, SceneObject parent) where T : class
    {
        var isDialog = typeof(T).IsAssignableTo(typeof(Dialogbase));
        var loadingType = isDialog ? DefineFadeTypes.CheckFadeMode_Dialog() : DefineFadeTypes.CheckFadeMode(typeof(T));
        var made = prefab.Make(parent);
        var screen = made.Get<ScreenBase>()!;
        Push(screen, path, isDialog, loadingType);
        if (!isDialog)
            Await(screen);
        return made.Get<T>()!;
    }

    /// <summary>Ends when the screen is covered, which white does too. A loading view that is just leaving goes first.</summary>
    private IEnumerable ShowLoading(FadeManager.LoadingType type)
    {
        if (type == FadeManager.LoadingType.None || FadeManager.Instance.IsActive_WhiteFade)
            yield break;
        var fades = FadeManager.Instance;
        while (!fades.IsDisplay_Loading)
        {
            if (!fades.IsActive_Loading)
            {
                fades.StartLoading(type);
                Await(null);
            }
            yield return null;
        }
    }
}
