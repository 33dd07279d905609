/*
 * Names item ids as compile-time constants, so that code can refer to an item without a lookup;
 * each number has to equal the id in the master data.
 */
namespace Orvel.Game;

/// <summary>Master ids that the game knows by name.</summary>
public static partial class DefineMasterID
{
    public const int ITEM_COIN = 1000;
    public const int ITEM_ORB_PAID = 10010010;
    public const int ITEM_ORB_FREE = 10010020;
    public const int ITEM_ORB_PAID_BONUS = 10010030;
    public const int ITEM_MATERIAL = 10000120;
    public const int ITEM_SKIP_TICKET = 10030010;
    public const int ITEM_MILE = 10000090;
    public const int ITEM_SOUL_CRYSTAL = 10040010;
    public const int ITEM_CREST_STONE = 10040310;
    public const int ITEM_SKY_CRYSTAL = 10040210;
}
