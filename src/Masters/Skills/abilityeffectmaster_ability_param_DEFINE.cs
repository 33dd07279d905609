/*
 * Fixes the scale of ability parameters as a compile-time constant.
 */
namespace Orvel.Masters;

public class abilityeffectmaster_ability_param_DEFINE
{
    public const int FACTOR = 10000;
}
