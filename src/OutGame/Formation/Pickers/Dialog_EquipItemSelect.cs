/*
 * Lets the player change a character's equipment by category and reports the choice through a
 * callback. SetData groups the pieces the character can wear and puts the worn ones on the upper
 * icons. From then on the DATA of those icons is the choice itself, which Chosen reads back.
 * SelectEquipedItem switches the category, ShowList orders its pieces, and SelectItem puts a
 * tapped piece on the current icon. SelectExect reports and closes, unless a chosen piece has
 * another wearer; then AskToSwitch asks first, updates the wearers and leaves the dialog open.
 */
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;
using ItemIconData = Orvel.OutGame.ItemIcon.ItemIconData;

namespace Orvel.OutGame;

/// <summary>Chooses what a member of the party wears. A tap on one of the three upper icons says which of them.</summary>
[Screen(DefineOutGameUI.DIALOG_EQUIP_ITEM_SELECT)]
public sealed partial class Dialog_EquipItemSelect : Dialogbase, ICountApprover
{
    private EquipCategoryModel<ItemIcon> m_editingIcon;
    private SortFilterControl_FormationEquipment m_sortFilterControll = null!;
    private EquipItemSelectListScrollView m_scrollView = null!;
    private Button m_exectButton = null!;

    private CharacterCardData m_selectCharacter = null!;
    private EquipCategoryModel<List<ItemIconData>> m_equipsData;
    private EQUIP_CATEGORY m_currentEdit = EQUIP_CATEGORY.WEAPONS;
    /// <summary>
    /// Wearer by piece id; a piece nobody wears has no entry. This is the caller's own dictionary,
    /// so what AskToSwitch writes here is seen there too.
    /// </summary>
    private Dictionary<long, CharacterCardData> m_assignedHash = [];
    private Action<EquipCategoryModel<ItemIconData?>>? m_callback;

    /// <summary>What the character wears, until the player decides.</summary>
    private EquipCategoryModel<ItemIconData?> m_beforeItemsData;

    public int RunCount { get; set; }

    private ItemIcon CurrentEditIcon => m_editingIcon[m_currentEdit];

    private EquipCategoryModel<ItemIconData?> Chosen => m_editingIcon.GetCast(static icon => icon.DATA);

    /// <param name="worn">The ids of what the character wears.</param>
    /// <param name="wearers">Who in the party wears which piece.</param>
    /// <param name="chosen">Also called when a piece has changed hands, while the dialog stays.</param>
    public void SetData(
        CharacterCardData character, EquipCategoryModel<long> worn, EQUIP_CATEGORY startEdit,
        Dictionary<long, CharacterCardData> wearers, IEnumerable<ItemIconData> owned, Action<EquipCategoryModel<ItemIconData?>> chosen)
    {
        (m_selectCharacter, m_assignedHash, m_callback, m_currentEdit) = (character, wearers, chosen, startEdit);
        m_equipsData = EquipCategoryModel<ItemIconData>.GetFilterCategoryLists(owned.Where(x => CharacterCardData.CanEquiping(character, x)), static x => x.equipCategory);
        // An id without a match among the wearable pieces of its category gives null, which stands
        // for an empty place.
        m_beforeItemsData = worn.GetCast((id, category) => m_equipsData[category].Find(x => x.userItemID == id));
        m_editingIcon.Foreach((icon, category) =>
        {
            icon.SetData(m_beforeItemsData[category]);
            (icon.onClick_callback, icon.onLongTap_callback) = (_ => SelectEquipedItem(category), ItemDetail.Open);
        });
        ItemIcon.SetEmptyIcons(character, m_editingIcon!).Forget(this);
        m_scrollView.Init(SelectItem, ItemDetail.Open);
        m_sortFilterControll.SetCategory(startEdit, isSortOnly: true);
        m_sortFilterControll.Init(this, m_equipsData[startEdit], ShowList);
        SelectEquipedItem(startEdit);
        ShowDecidable();
    }

    public override void BackKey()
    {
        if (this.IsApproval())
            Hide();
    }

    /// <summary>What somebody else in the party wears is taken from him only when the player says so.</summary>
    public void SelectExect()
    {
        if (!this.IsApproval())
            return;
        if (Chosen.Any(IsWornByOther))
            AskToSwitch().Forget(this);
        else
        {
            AudioManager.Instance.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_out_equip));
            m_callback?.Invoke(Chosen);
            Hide();
        }
    }

    private void SelectEquipedItem(EQUIP_CATEGORY category)
    {
        // Goes first, because CurrentEditIcon and ShowList both depend on it.
        m_currentEdit = category;
        m_editingIcon.Foreach((icon, each) => icon.SetSelectingFrame(each == category));
        ShowItemStatus(CurrentEditIcon.DATA);
        m_sortFilterControll.SetCategory(category, isSortOnly: true);
        m_sortFilterControll.SetItems(m_equipsData[category]);
    }

    /// <summary>Before all pieces stands a place without one, to take off what is worn.</summary>
    private void ShowList(SortFilterControl_FormationEquipment.SortFilterData choice)
    {
        var pieces = m_equipsData[m_currentEdit].Order(Comparer<ItemIconData>.Create(choice.GetSortComparison()));
        // Must be set before the records: the view reads Look while it marks its rows. The id 0
        // stands for an empty icon.
        m_scrollView.Look = new(StatusOf, CurrentEditIcon.DATA?.userItemID ?? 0, choice.GetViewMode());
        // A category without pieces gets an empty list, without even the place for taking off.
        m_scrollView.SetData(m_equipsData[m_currentEdit].Count == 0 ? [] : pieces.Prepend(new())).Forget(this);
    }

    private void SelectItem(ItemIcon icon)
    {
        CurrentEditIcon.SetData(icon.DATA);
        ShowItemStatus(icon.DATA);
        ShowDecidable();
        m_scrollView.MoveSelectedEffect(icon.DATA?.userItemID ?? 0);
    }

    /// <summary>
    /// Compares ids, not records, category by category. With 7, 8 and 9 worn, choosing 12 for 9
    /// enables the button, and going back to 9 disables it again.
    /// </summary>
    private void ShowDecidable() => m_exectButton.IsInteractable = !Chosen.GetCast(static x => x?.userItemID).Equals(m_beforeItemsData.GetCast(static x => x?.userItemID));

    private async Task AskToSwitch()
    {
        // Pieces that nobody else wears are passed as null, which hides their row. The others
        // surely have an entry in m_assignedHash, which the question looks up by id.
        var question = await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_SwitchItem>(dialog => dialog.SetData(
            m_selectCharacter, Chosen.GetCast(x => IsWornByOther(x) ? x : null), m_assignedHash));
        // After a refusal the icons keep the choice, so the player can alter it or ask again.
        if (question is not { IsAgreed: true })
            return;
        m_callback?.Invoke(Chosen);
        // The old entries go before the new ones are written. In the other order, a piece that is
        // worn before and after would lose its wearer.
        foreach (var piece in m_beforeItemsData.Where(piece => piece != null && m_assignedHash.GetValueOrDefault(piece.userItemID) == m_selectCharacter))
            m_assignedHash.Remove(piece!.userItemID);
        foreach (var piece in Chosen.OfType<ItemIconData>())
            m_assignedHash[piece.userItemID] = m_selectCharacter;
        // The choice becomes the new starting point, so the button goes off until something
        // differs from it.
        m_beforeItemsData = Chosen;
        ShowItemStatus(CurrentEditIcon.DATA);
        ShowDecidable();
        // The visible icons still show the old wearers; StatusOf now answers from the changed
        // entries.
        m_scrollView.Refresh();
    }

    private bool IsWornByOther(ItemIconData? piece) => piece != null && StatusOf(piece) == ItemIconData.EquipStatus.Using;

    private ItemIconData.EquipStatus StatusOf(ItemIconData piece) => m_assignedHash.GetValueOrDefault(piece.userItemID) switch
    {
        null => ItemIconData.EquipStatus.None,
        var wearer when wearer.userID == m_selectCharacter.userID => ItemIconData.EquipStatus.Equipped,
        _ => ItemIconData.EquipStatus.Using,
    };
}
