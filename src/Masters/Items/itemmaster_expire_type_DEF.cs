/*
 * Names the value 1 of expire_type; the default 0 has no name.
 */
namespace Orvel.Masters;

public class itemmaster_expire_type_DEF
{
    public const int DAILY = 1;
}
