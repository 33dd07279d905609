using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A shop in the list of all shops.</summary>
public sealed class ShopList_ExchangeScrollItem : Row<Shop>
{
    private ShopScript_Banner _banner = null!;

    protected override void Show(Shop shop) => _banner.SetData(shop);
}
