/*
 * Lists one character's abilities by copying a model row for each slot that isn't empty, after
 * clearing earlier copies.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>All abilities of a character.</summary>
[Screen(DefineOutGameUI.DIALOG_ABILITY_LIST)]
public sealed class Dialog_AbilityList : Dialog_OneButton
{
    private Parts_CharaAbility charaAbility = null!;

    public void SetData(CharacterCard.CharacterCardData character) => Parts_CharaAbility.Instantiates(character, charaAbility);
}
