/*
 * Spreads an array of goods over the places of one row, handing each place the callbacks that
 * SetData has stored beforehand.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Up to three goods.</summary>
public sealed class ShopGoodsRow : Row<ShopGoods[]>
{
    private readonly List<ShopList_ScrollItem> _places = [];

    private Action<ShopGoods>? _tapped, _looked;

    public void SetData(ShopGoods[] goods, Action<ShopGoods> tapped, Action<ShopGoods> looked)
    {
        (_tapped, _looked) = (tapped, looked);
        SetData(goods);
    }

    protected override void Show(ShopGoods[] goods)
    {
        for (var i = 0; i < _places.Count; i++)
        {
            // With two goods the third place is switched off and its old data left alone.
            _places[i].Object.IsOn = i < goods.Length;
            if (i < goods.Length)
                _places[i].SetData(goods[i], _tapped, _looked);
        }
    }
}
