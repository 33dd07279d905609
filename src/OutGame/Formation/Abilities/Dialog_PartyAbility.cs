using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>What everybody in the party is good at; a tap tells all about one.</summary>
[Screen(DefineOutGameUI.DIALOG_PARTYABILITY_LIST)]
public sealed class Dialog_PartyAbility : Dialog_OneButton
{
    private DialogParts_PartyAbility_ListItem prefab = null!;

    public void SetData(IEnumerable<CharacterCardData> characters)
    {
        foreach (var character in characters)
            prefab.AddCopy().SetData(character, static chosen => Manager_MenuAndDialog.Instance.CreateDialog<Dialog_AbilityList>(dialog => dialog.SetData(chosen)));
    }
}
