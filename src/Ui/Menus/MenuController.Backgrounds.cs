using System.Collections;
using Orvel.Engine;
using static Orvel.Game.InitMenuData;

namespace Orvel.Game;

public partial class MenuController
{
    private static readonly BackGroundData DefaultBackground = new(DefinePaths.MENU_BACKGROUND_PATH(1), IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION);

    /// <summary>Backgrounds that have been shown come back at once.</summary>
    private readonly Dictionary<string, Sprite> BGCashe = [];

    private Image _BG_Image = null!;
    private Image[] _BG_Images = [];
    private PostProcessing _postProcessingVolume = null!;
    private StillPicture _backdrop = null!;
    private SceneObject _BG_BlackMask = null!;
    private SceneObject _BG_WhiteMask = null!;
    private IEnumerator? _loadBackGround;
    private string _litPath = "";

    public bool IsLoadingBackGround => _loadBackGround != null;

    /// <summary>Gives a screen its background and shows it, at once where it has been shown before.</summary>
    public void SetBG(ScreenBase target, BackGroundData? data)
    {
        if (!SetBG_CasheOnly(target, data))
            return;
        _loadBackGround = SetMenuBackground(data!);
        HandStepping.Step(ref _loadBackGround);
    }

    /// <summary>Gives a screen the background that is shown when the player comes back to it.</summary>
    public bool SetBG_CasheOnly(ScreenBase target, BackGroundData? data)
    {
        if (data == null)
        {
            Log.Warning($"{PREFIX}背景の設定処理が正常に完了できませんでした。問題がある場合、該当画面の担当者はご確認ください。\n該当画面のオブジェクト名 => {target.Object.Name}");
            return false;
        }
        var index = SearchCashIndex(target);
        if (index < 0)
            Log.Warning($"{PREFIX}該当するオブジェクトが存在しません");
        else
            _CasheObj[index].INIT_MENU_DATA.m_BackGroundData = data;
        return index >= 0;
    }

    /// <summary>Shows a background, or the default one when it cannot be had.</summary>
    public IEnumerator SetMenuBackground(BackGroundData data)
    {
        var (loading, lighting) = (LoadBackGround_Sprite(data), data.IsFourSlice ? SetBloom(data.Path) : Task.CompletedTask);
        while (!loading.IsCompleted || !lighting.IsCompleted)
            yield return null;
        if (!loading.Result.Contains(null))
        {
            ShowBackground(data, loading.Result);
            yield break;
        }
        Log.Error($"{PREFIX}背景読み込みに失敗しました。デフォルトの背景を読み込みます");
        if (data == DefaultBackground)
            yield break;
        var fallback = SetMenuBackground(DefaultBackground);
        while (fallback.MoveNext())
            yield return null;
    }

    /// <summary>Lets the light on the background shine, or not; only home has one.</summary>
    public void SetPostProcessingVolumeActive(bool isActive) => _postProcessingVolume.Object.IsOn = isActive;

    /// <summary>Each of home's backgrounds has a light of its own.</summary>
    public async Task SetBloom(string path)
    {
        if (path == _litPath)
            return;
        _litPath = path;
        var number = path.IndexOf(DefinePaths.POSTPROCESS_BGFILE, StringComparison.Ordinal) is >= 0 and var place ? path[(place + DefinePaths.POSTPROCESS_BGFILE.Length)..] : "";
        _postProcessingVolume.Profile = int.TryParse(number, out var id)
            ? await AssetBundleManager.Instance.LoadAsset_ToTask<PostProcessingProfile>(DefinePaths.POSTPROCESS_FILEPATH(id))
            : null;
    }

    /// <summary>Loads a background ahead without showing it.</summary>
    public Task LoadBG(ScreenBase target, BackGroundData? data)
    {
        if (data != null)
            return LoadBackGround_Sprite(data);
        Log.Warning($"{PREFIX}背景の読み込み処理が正常に完了できませんでした。問題がある場合、該当画面の担当者はご確認ください。\n該当画面のオブジェクト名 => {target.Object.Name}");
        return Task.CompletedTask;
    }

    /// <summary>Without it, the menu that is seen when this one has gone would stand before another's background. Dialogs leave it as it is.</summary>
    private Task LoadBackgroundBelow(ScreenBase leaving) =>
        leaving is not Dialogbase && _CasheObj.FindLast(x => !x.ISDIALOG && x.BASE_OBJECT != leaving) is { INIT_MENU_DATA.m_BackGroundData: { } data } below
            ? LoadBG(below.BASE_OBJECT, data)
            : Task.CompletedTask;

    private Task<Sprite?[]> LoadBackGround_Sprite(BackGroundData data) => Task.WhenAll(data.IsFourSlice
        ? Enumerable.Range(1, _BG_Images.Length).Select(number => LoadBackGround_Sprite($"{data.Path}_{number:D2}{data.Extension}"))
        : [LoadBackGround_Sprite(data.Path + data.Extension)]);

    private async Task<Sprite?> LoadBackGround_Sprite(string key)
    {
        if (BGCashe.TryGetValue(key, out var known))
        {
            using (OutsideWork.Begin())
                await known.Page.Load();
            return known;
        }
        var sprite = await AssetBundleManager.Instance.LoadAsset_ToTask<Sprite>(key, LoadFailure.Write);
        if (sprite != null)
            BGCashe[key] = sprite;
        return sprite;
    }

    private void ShowBackground(BackGroundData data, Sprite?[] sprites)
    {
        _BG_Root.IsOn = true;
        _BG_Image.Object.IsOn = !data.IsFourSlice;
        foreach (var slice in _BG_Images)
            slice.Object.IsOn = data.IsFourSlice;
        var images = data.IsFourSlice ? _BG_Images : [_BG_Image];
        for (var i = 0; i < images.Length; i++)
            images[i].Sprite = sprites[i];
        _backdrop.Refresh();
    }
}
