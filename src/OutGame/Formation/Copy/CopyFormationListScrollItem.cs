/*
 * Draws one party as its name and a row of character cards, finding each member's card data by the
 * id that stands in the place.
 */
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>A party with its members; its button chooses it.</summary>
public sealed class CopyFormationListScrollItem : Row<FormationSet.FormationSetData>
{
    private readonly CharacterCard[] m_characterCards = [];

    private Label m_formationName = null!;

    /// <summary>
    /// Show reads this, so it is set before the party; a member not found here leaves a card
    /// without data.
    /// </summary>
    public IReadOnlyDictionary<long, CharacterCardData> Characters { get; set; } = new Dictionary<long, CharacterCardData>();

    protected override void Show(FormationSet.FormationSetData party)
    {
        m_formationName.Text = party.ShownName;
        foreach (var (slot, card) in m_characterCards.Index())
            card.SetData(Characters.GetValueOrDefault(party[slot].characterID), party.formationNo, slot);
    }
}
