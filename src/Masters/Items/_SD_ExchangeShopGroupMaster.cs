namespace Orvel.Masters;

/// <summary>A group of exchange lines.</summary>
public class _SD_ExchangeShopGroupMaster
{
    public int ID;
    public int display_order;
    public int banner_id;
}
