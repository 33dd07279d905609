/*
 * Numbers the armor types; a number tells its type only together with the category.
 */
namespace Orvel.Masters;

public class equipment_type_armor_DEF
{
    public const int HEAVY = 1;
    public const int LIGHT = 2;
    public const int CLOTH = 3;
}
