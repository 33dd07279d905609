/*
 * Numbers invitation outcomes from 1, so a default 0 is not SUCCESS.
 */
namespace Orvel.Masters;

public class invite_event_status_type_DEF
{
    public const int SUCCESS = 1;
    public const int OUT_OF_TERM = 2;
    public const int CODE_NOT_EXIST = 3;
    public const int INPUT_SELF_CODE = 4;
}
