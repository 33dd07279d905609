/*
 * Hands each row the shared character lookup along with its party.
 */
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

public sealed class CopyFormationList : RowList<CopyFormationListScrollItem, FormationSet.FormationSetData>
{
    public IReadOnlyDictionary<long, CharacterCardData> Characters { get; set; } = new Dictionary<long, CharacterCardData>();

    protected override void Show(CopyFormationListScrollItem row, FormationSet.FormationSetData party)
    {
        // Set before base.Show, so that the row has the lookup when its party arrives.
        row.Characters = Characters;
        base.Show(row, party);
    }
}
