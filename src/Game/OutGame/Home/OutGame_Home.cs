/*
 * Sets up the home screen: Init gives the MenuController the header, footer and background, renews
 * the footer badges and only then ends the loading. From here OnQuest opens the quest areas, and
 * BackKey brings up the dialog for quitting the app.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Where the player lands, and where every road starts.</summary>
public sealed class OutGame_Home : Menubase
{
    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.HOME,
            m_DisplayOffBackKey = true,
            m_BackGroundData = new(HomeOtherData.SetHomeBgPath(0), IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION),
        });
        MenuController.Instance.FooterBadgeUpdate();
        MenuController.Instance.EndLoading(this);
    }

    public void OnQuest() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_QuestArea>(DefineOutGameUI.QUEST_AREA);

    public override void BackKey() => MenuController.Instance.DialogAskQuitApp(null);
}
