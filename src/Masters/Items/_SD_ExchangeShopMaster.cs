namespace Orvel.Masters;

/// <summary>A line of an exchange shop.</summary>
public class _SD_ExchangeShopMaster
{
    public int ID;
    /// <summary>The shop: 1001 takes soul crystals, 2001 mileage.</summary>
    public int exchangeshop_id;
    public int sale_item_type;
    public int sale_item_id;
    /// <summary>How many pieces an exchange gives.</summary>
    public int sale_cost;
    public int pay_item_type;
    public int pay_item_id;
    /// <summary>How many pieces it costs.</summary>
    public int pey_cost;
    /// <summary>Exchanges for each player; 0 for no limit.</summary>
    public int stock_num;
    /// <summary>The days after which the stock is full again; 0 for never, 7 for each Monday.</summary>
    public int stock_reset_days;
    public int sale_start;
    /// <summary>0 for a line that is always open.</summary>
    public int sale_end;
    public int tab_id;
    public int pack_id;
    public int trigger_chara_id;
    /// <summary>1 shows the time left.</summary>
    public int display_at_end_period;
    public int exchange_shop_group_master_id;
    public int display_order;
}
