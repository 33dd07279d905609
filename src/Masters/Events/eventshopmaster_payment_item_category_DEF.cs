/*
 * Names category 1, an item, as payment in event shops.
 */
namespace Orvel.Masters;

public class eventshopmaster_payment_item_category_DEF
{
    public const int ITEM = 1;
}
