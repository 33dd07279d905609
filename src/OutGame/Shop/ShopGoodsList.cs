/*
 * Cuts goods into arrays of three, one for each ShopGoodsRow. SetData keeps the callbacks that
 * Show passes on, so Refresh can do without them.
 */
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The goods of a shop, three in a row.</summary>
public sealed class ShopGoodsList : RowList<ShopGoodsRow, ShopGoods[]>
{
    private const int InARow = 3;

    private Action<ShopGoods> _tapped = static _ => { }, _looked = static _ => { };

    public Task SetData(IEnumerable<ShopGoods> goods, Action<ShopGoods> tapped, Action<ShopGoods> looked)
    {
        (_tapped, _looked) = (tapped, looked);
        // Seven goods make rows of 3, 3 and 1.
        return SetData(goods.Chunk(InARow));
    }

    public void Refresh(IEnumerable<ShopGoods> goods) => Refresh(goods.Chunk(InARow));

    protected override void Show(ShopGoodsRow row, ShopGoods[] goods) => row.SetData(goods, _tapped, _looked);
}
