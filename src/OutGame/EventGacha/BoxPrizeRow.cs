/*
 * Spreads one chunk of drawn prizes over the icons of a row.
 */
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Up to four drawn prizes.</summary>
public sealed class BoxPrizeRow : Row<PrizeDrawn[]>
{
    private readonly List<BoxGachaItemIcon> _places = [];

    protected override void Show(PrizeDrawn[] drawn)
    {
        for (var i = 0; i < _places.Count; i++)
        {
            // The last chunk may be short: of ten prizes in fours it holds two, so two places go
            // dark.
            _places[i].Object.IsOn = i < drawn.Length;
            if (i < drawn.Length)
                _places[i].Show(new(drawn[i].Item.master_id, (DefineEtc.ITEM_CATEGORY)drawn[i].Item.category_id, drawn[i].Item.count), drawn[i].Rarity == event_box_gacha_prize_rarity_DEF.SPECIAL);
        }
    }
}
