using System.Collections;

namespace Orvel.Game;

public sealed partial class OutGameBoot
{
    private static IEnumerator OpenScreens(TransitionParam param) => param.ToMenuPath switch
    {
        _ => CreateMenu<OutGame_Home>(DefineOutGameUI.HOME),
    };

    /// <param name="menuSettingAction">Called with the menu between its set-up and its being shown.</param>
    private static IEnumerator CreateMenu<T>(string path, Action<T>? menuSettingAction = null) where T : ScreenBase
    {
        if (!ScreenToCome.Announce<T>())
            return MenuController.Instance.CreateMenu<T>(path, menu => Open(menu, menuSettingAction), static _ => MenuController.Instance.DialogErrorReturnTitle());
        FadeManager.Instance.EndLoading();
        return Enumerable.Empty<T>().GetEnumerator();
    }

    /// <summary>Puts a menu beneath those to come. It is set up when the player first goes back to it.</summary>
    /// <param name="CreateAfterAction">Called with the menu as soon as it is there.</param>
    private static IEnumerator CreateMenuForBoot<T>(string path, Action<T>? CreateAfterAction = null, Action<T>? menuSettingAction = null) where T : ScreenBase =>
        MenuController.Instance.CreateMenu_ForBoot(path, CreateAfterAction, menu => Open(menu, menuSettingAction), static _ => MenuController.Instance.DialogErrorReturnTitle());

    private static void Open<T>(T menu, Action<T>? menuSettingAction) where T : ScreenBase
    {
        menu.Init();
        menuSettingAction?.Invoke(menu);
        menu.Show();
    }
}
