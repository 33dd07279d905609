/*
 * The entrance to all growth screens. The three character buttons share one list screen and differ
 * only in the tab that Choose hands over; the equipment and relic buttons open screens of their
 * own. InitView sets the badges, both in Init and on the way back, because growth on another
 * screen can change them.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.CharacterSelectListScrollView;

namespace Orvel.OutGame;

/// <summary>Where friends and equipment grow. Each card leads to one way to do so.</summary>
[Screen(DefineOutGameUI.BUILD_UP, IsCurtained = true, IsRoot = true)]
public sealed class OutGame_BuildUpUI : Menubase
{
    private ExtendsBadgeButton m_charaAwakeButton = null!;
    private ExtendsBadgeButton m_relicLaboButton = null!;

    public void OnLevelUpButtonClicked() => Choose(MenuType.LevelUp);

    public void OnAwakeningButtonClicked() => Choose(MenuType.Awakening);

    public void OnSkillboardButtonClicked() => Choose(MenuType.SkillBoard);

    public void OnEquipRankUpButtonClicked() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_EquipmentRankUp>();

    public void OnEquipSellButtonClicked() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_EquipmentSell>();

    public void OnRelicLaboButtonClicked() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_RelicLabo>();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = InitMenuData.PlainBackground,
            m_ActiveFooterMenu = InitMenuData.ACTIVE_FOOTER_MENU.BUILDUP,
            m_DisplayOffBackKey = true,
        });
        InitView();
        // Three of the buttons lead to this list, so it is loaded before one of them is tapped.
        MenuController.Instance.LoadAhead<OutGame_BuildUpCharacterSelect>();
        MenuController.Instance.EndLoading(this);
        base.Init();
    }

    public override void BackCash_Call() => InitView();

    /// <summary>
    /// The tab is handed over in the callback, as the list screen reads it in its Init.
    /// </summary>
    private static void Choose(MenuType next) => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_BuildUpCharacterSelect>(menu => menu.SetData(next));

    private void InitView()
    {
        // A single character that can awaken is enough for the badge.
        m_charaAwakeButton.SetBadge(CharacterDataCalculator.GetCurrentHaveCharacterData().Values.Any(static x => x.CanAwaking));
        m_relicLaboButton.SetBadge(MasterDataStore.Instance.HasLevelUpableCrystal());
    }
}
