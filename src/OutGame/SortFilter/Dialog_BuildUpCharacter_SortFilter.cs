/*
 * Ties the common sort and filter dialog to the build-up record and character cards.
 */
using Orvel.Game;

namespace Orvel.OutGame;

[Screen(DefineOutGameUI.DIALOG_BUILDUP_CHARACTER_SORTFILER)]
public sealed class Dialog_BuildUpCharacter_SortFilter : Dialog_SortFilterBase<SortFilterControl_BuildUpCharacter.SortFilterData, CharacterCard.CharacterCardData>;
