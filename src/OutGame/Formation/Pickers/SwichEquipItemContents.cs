/*
 * Fills one row of the switch question with the category, the piece, its present wearer and the
 * character who receives it.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>A piece of equipment on its way from one character to another.</summary>
public sealed class SwichEquipItemContents : Component
{
    private Label m_swichTargetCategryText = null!;
    private ItemIcon m_swichTargetIcon = null!;
    private Label m_swichTargetName = null!;
    private CharacterCard m_currentCharacter = null!;
    private CharacterCard m_nextCharacter = null!;

    public void SetData(DefineEtc.EQUIP_CATEGORY category, ItemIcon.ItemIconData piece, CharacterCardData wearer, CharacterCardData receiver)
    {
        m_swichTargetCategryText.Text = DefineTexts.GetEquipCategryName(category);
        // The label gets an empty text when the piece has no name.
        m_swichTargetName.Text = piece.itemName ?? "";
        m_swichTargetIcon.SetData(piece);
        m_swichTargetIcon.onLongTap_callback = ItemDetail.Open;
        m_currentCharacter.SetData(wearer);
        m_nextCharacter.SetData(receiver);
        // Both cards share one handler. It is given the pressed card and opens the details of that
        // card's character, so it needs the DATA set just above.
        m_currentCharacter.onLongTap_callback = m_nextCharacter.onLongTap_callback = static card =>
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_CharacterDetailUI>(menu => menu.SetData(card.DATA!));
    }
}
