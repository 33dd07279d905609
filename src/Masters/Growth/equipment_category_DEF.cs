/*
 * Numbers the equipment categories from 1, so a column left at 0 matches none.
 */
namespace Orvel.Masters;

public class equipment_category_DEF
{
    public const int WEAPON = 1;
    public const int ARMOR = 2;
    public const int ACCESSORY = 3;
}
