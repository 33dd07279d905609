/*
 * Names the values of battle_dropdamage_type; an unset 0 is neither.
 */
namespace Orvel.Masters;

public class rankmatchmaster_damage_type_DEF
{
    public const int RATIO = 1;
    public const int NUMBER = 2;
}
