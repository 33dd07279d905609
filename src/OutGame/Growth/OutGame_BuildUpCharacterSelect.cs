/*
 * Lists the player's characters and leads the tapped one to level-up, awakening or the skill
 * board, depending on the tab kept in _nextMenu. Init selects the tab, wires the cards and starts
 * Open, which loads the assets and then hands the list to the sort control, with UpdateCharacter
 * as its callback. Whatever may have changed a character ends in ResetCharactersData, which reads
 * all of them again and redraws list and badge.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.OutGame.CharacterSelectListScrollView;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using SortFilterData = Orvel.OutGame.SortFilterControl_BuildUpCharacter.SortFilterData;

namespace Orvel.OutGame;

/// <summary>All friends of the player, to choose who grows; a tab for each way to do so.</summary>
[Screen(DefineOutGameUI.BUILD_UP_CHARACTER_SELECT, IsCurtained = true)]
public sealed class OutGame_BuildUpCharacterSelect : Menubase, ICountApprover, IPredicateApprover
{
    private CharacterSelectListScrollView scrollView = null!;
    private SortFilterControl_BuildUpCharacter sortFilterControl = null!;
    private TabButtonGroup tabButtonGroup = null!;
    private SceneObject awakeningBadge = null!;

    private CharacterCardData[] m_characterList = [];
    /// <summary>
    /// Tab and menu type are converted by their distance from LevelUp, so the tabs have to stand in
    /// the order of the MenuType values that begin there.
    /// </summary>
    private MenuType _nextMenu = MenuType.LevelUp;

    public int RunCount { get; set; }

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <summary>
    /// Formation has no tab here and becomes LevelUp. Call this before Init, which selects the tab
    /// from the stored value.
    /// </summary>
    public void SetData(MenuType nextMenu) => _nextMenu = nextMenu == MenuType.Formation ? MenuType.LevelUp : nextMenu;

    public bool Predicate() => !MenuController.Instance.HeaderFooterLock;

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_BackGroundData = InitMenuData.PlainBackground,
            m_FooterHeaderEventApproval = () => this.IsApproval(),
        });
        tabButtonGroup.SelectTab(_nextMenu - MenuType.LevelUp);
        scrollView.Init(card => ToNextBuildUpMenu(card.DATA!), card => Run(() => ShowDetail(card.DATA!)));
        base.Init();
        // Init doesn't wait for the assets; Open itself ends the loading state when it is through.
        Open().Forget(this);
    }

    /// <summary>Somebody may have grown on the screen above.</summary>
    public override void BackCash_Call()
    {
        base.BackCash_Call();
        ResetCharactersData();
    }

    /// <param name="tab">From 0.</param>
    public void OnClickTabButton(int tab)
    {
        if (!this.IsApproval())
            return;
        _nextMenu = MenuType.LevelUp + tab;
        tabButtonGroup.SelectTab(tab);
        UpdateCharacter(sortFilterControl.CurrentSortFilterData);
    }

    public void OnClick_ToShopButton()
    {
        if (this.IsApproval())
            Screens.CreateMenu<OutGame_ShopUI>(static shop => shop.EnableShop(DefineMasterID.SHOP_EXCHANGE_SOULCRYSTAL));
    }

    /// <summary>The curtain opens whatever happens.</summary>
    private async Task Open()
    {
        try
        {
            m_characterList = [.. CharacterDataCalculator.GetCurrentHaveCharacterData().Values];
            await CharacterCardData.CharaAseetLoad(m_characterList, CharacterCardData.ResorceLoadMode.ALL);
            // Comes after the load, so that a list drawn through the callback finds its card
            // assets.
            sortFilterControl.Init(this, m_characterList, UpdateCharacter);
            ShowBadge();
        }
        finally { MenuController.InstanceOrNone?.EndLoading(this); }
    }

    /// <summary>
    /// A new tab or sort choice starts at the top, while ResetCharactersData keeps the player's
    /// place.
    /// </summary>
    private void UpdateCharacter(SortFilterData choice) => Show(choice, top: 0);

    private void Show(SortFilterData choice, float top)
    {
        // An order that goes with the tab: awakening and skill board each hand one to SortFilter,
        // level-up has none and passes null.
        Comparison<CharacterCardData>? first = _nextMenu switch
        {
            MenuType.Awakening => SortFilterData.AwakenableFirst,
            MenuType.SkillBoard => SortFilterData.MasteredLast,
            _ => null,
        };
        scrollView.SetCharactersDataByBuildUp(choice.SortFilter(m_characterList, first), _nextMenu, choice.GetViewMode(), top).Forget(this);
    }

    private void ShowBadge() => awakeningBadge.IsOn = m_characterList.Any(static x => x.CanAwaking);

    /// <summary>
    /// The list is taken anew instead of reusing the old cards, since levels, rarity or the chance
    /// to awaken may have changed.
    /// </summary>
    private void ResetCharactersData()
    {
        m_characterList = [.. CharacterDataCalculator.GetCurrentHaveCharacterData().Values];
        Show(sortFilterControl.CurrentSortFilterData, scrollView.TopIndex);
        ShowBadge();
    }

    private void ToNextBuildUpMenu(CharacterCardData character)
    {
        // The two dialogs are awaited by Run, which refreshes the list afterwards. The skill board
        // is a screen of its own and isn't awaited; BackCash_Call does the refresh on the way
        // back.
        switch (_nextMenu)
        {
            case MenuType.LevelUp:
                Run(() => Screens.ShowDialog<Dialog_CharacterLevelUp>(dialog => dialog.SetData(character)));
                break;
            case MenuType.Awakening:
                Run(() => Screens.ShowDialog<Dialog_CharacterAwakening>(dialog => dialog.SetData(character)));
                break;
            default:
                Screens.CreateMenu<OutGame_SkillBoard>(board => board.SetData(character));
                break;
        }
    }

    private static Task ShowDetail(CharacterCardData character) => Screens.ShowMenu<OutGame_CharacterDetailUI>(menu => menu.SetData(character));

    /// <summary>Afterwards the list shows what has come of it.</summary>
    private void Run(Func<Task> action) => this.RunAlone(async () =>
    {
        // The refresh has to wait for the action to end, or it would read the characters before
        // they have grown. If the action throws, the list stays as it is.
        await action();
        ResetCharactersData();
    });
}
