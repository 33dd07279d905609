/*
 * Carries the quest's event bonus to the dialog, which offers its bonus switch only if there is
 * one.
 */
namespace Orvel.OutGame;

public sealed class SortFilterControl_FormationCharacter : SortFilterControl<Dialog_FormationCharacter_SortFilter.Sort_and_FilterData, CharacterCard.CharacterCardData, Dialog_FormationCharacter_SortFilter>
{
    /// <summary>That of the chosen quest.</summary>
    public EventBonus Bonus { get; set; }

    protected override void SetUpDialog(Dialog_FormationCharacter_SortFilter dialog) => dialog.IsEvent = !Bonus.IsEmpty;
}
