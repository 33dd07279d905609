/*
 * Numbers the accessory types in a range of their own; 2 is HELM here but LIGHT among armor.
 */
namespace Orvel.Masters;

public class equipment_type_accessory_DEF
{
    public const int ACCESSORY = 1;
    public const int HELM = 2;
    public const int OTHER = 3;
    public const int OTHER2 = 4;
    public const int OTHER3 = 5;
}
