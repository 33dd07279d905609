/*
 * Joins the build-up character record, its cards and its dialog, with KeepsDirection switched off.
 */
namespace Orvel.OutGame;

public sealed partial class SortFilterControl_BuildUpCharacter : SortFilterControl<SortFilterControl_BuildUpCharacter.SortFilterData, CharacterCard.CharacterCardData, Dialog_BuildUpCharacter_SortFilter>
{
    protected override bool KeepsDirection => false;
}
