/*
 * Hands a screen to the menu controller with the screen's own HeaderFooterSetting.
 */
namespace Orvel.Game;

public static class ExpansInitMenuTarget
{
    public static void InitSetHeaderFooter<T>(this T target) where T : ScreenBase, IInitHeaderFooterTarget =>
        MenuController.Instance.InitHeaderFooter(target, target.HeaderFooterSetting);
}
