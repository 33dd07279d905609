/*
 * Names two damage types, with the same values as rankmatchmaster_damage_type_DEF.
 */
namespace Orvel.Masters;

public class questmaster_damage_type_DEFINE
{
    public const int RATIO = 1;
    public const int NUMBER = 2;
}
