/*
 * Numbers the parameters, attack and HP; the default 0 is neither.
 */
namespace Orvel.Masters;

public class equipmentmaster_parameter_type_DEF
{
    public const int ATTACK = 1;
    public const int HP = 2;
}
