/*
 * Fills one row of the party's list with a name and the abilities.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A member of the party with his abilities in short.</summary>
public sealed class DialogParts_PartyAbility_ListItem : Row<CharacterCard.CharacterCardData>
{
    private Label characterName = null!;
    private Parts_CharaAbility charaAbilityParts = null!;

    protected override void Show(CharacterCard.CharacterCardData character)
    {
        characterName.Text = character.characterName.AsPlain();
        // Replaces all siblings of the model, so a reused row keeps none of the last character's
        // abilities.
        Parts_CharaAbility.Instantiates(character, charaAbilityParts);
    }
}
