namespace Orvel.Masters;

/// <summary>A line of an exchange shop.</summary>
public class _SD_ExchangeShopMaster
{
    public int ID;
    public int exchangeshop_id;
    public int sale_item_type;
    public int sale_item_id;
    public int sale_cost;
    public int pay_item_type;
    public int pay_item_id;
    public int pey_cost;
    public int stock_num;
    public int stock_reset_days;
    public int sale_start;
    public int sale_end;
    public int tab_id;
    public int pack_id;
    public int trigger_chara_id;
    public int display_at_end_period;
    public int exchange_shop_group_master_id;
    public int display_order;
}
