/*
 * Fills a row of cards from one slice of the character list and, on a separate call, marks who is
 * in the party. ShowAssigned goes by Record, so the list calls it after the row has been shown.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Several characters beside each other.</summary>
public sealed class CharacterSelectListScrollItem : Row<ArraySegment<CharacterCard.CharacterCardData>>
{
    private readonly List<CharacterCard> myCards = [];
    private readonly List<SceneObject> isAssigned = [];
    private readonly List<SceneObject> isAssignedSameParty = [];

    public IReadOnlyList<CharacterCard> Cards => myCards;

    /// <summary>Marks those that stand in a party, and the one that is to be exchanged.</summary>
    public void ShowAssigned(IReadOnlySet<long> party, long selected)
    {
        foreach (var (place, character) in Record.Take(isAssigned.Count).Index())
        {
            isAssignedSameParty[place].IsOn = party.Contains(character.userID);
            isAssigned[place].IsOn = character.userID == selected;
        }
    }

    protected override void Show(ArraySegment<CharacterCard.CharacterCardData> characters)
    {
        foreach (var (place, card) in myCards.Index())
        {
            // The last slice may be shorter than the row: with 3 characters for 5 cards, places 3
            // and 4 are switched off.
            card.Object.IsOn = place < characters.Count;
            if (place < characters.Count)
                card.SetData(characters[place]);
        }
    }
}
