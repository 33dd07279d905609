/*
 * Names two limits; 0, the default of an int, means NONE.
 */
namespace Orvel.Masters;

public class homemessagemaster_limit_type_DEF
{
    public const int NONE = 0;
    public const int ONCE_LIMIT = 1;
}
