/*
 * Fills one slot of the draw result from a GachaCard: the character at its default parameters, the
 * mark for a new one, and the amounts of souls and pieces, each hidden when it is zero.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The place of a drawn card in the result.</summary>
public sealed class GachaResultCard : Component
{
    private CharacterCard characterCard = null!;
    private SceneObject newObj = null!;
    private SceneObject charaSoul = null!;
    private Label charaSoulText = null!;
    private SceneObject charaStone = null!;
    private Label charaStoneText = null!;

    public void Show(GachaCard card)
    {
        characterCard.SetData(CharacterDataCalculator.Calculat_DefaultParam(card.CharacterId));
        characterCard.DrawStatus(CharacterCard.ViewMode.Level);
        // Tap and long tap share one handler that captures this card's id, so both have to be set
        // anew whenever the slot gets another card.
        characterCard.onClick_callback = characterCard.onLongTap_callback = _ => ItemDetail.Open(DefineEtc.ITEM_CATEGORY.CHARACTER, card.CharacterId);
        newObj.IsOn = card.IsNew;
        (charaSoul.IsOn, charaSoulText.Text) = (card.Souls > 0, $"{card.Souls}");
        (charaStone.IsOn, charaStoneText.Text) = (card.Pieces > 0, $"{card.Pieces}");
    }
}
