/*
 * Numbers the values of message_type from 1, so 0 is no named type.
 */
namespace Orvel.Masters;

public class homemessagemaster_talk_type_DEF
{
    public const int TALK = 1;
    public const int TIPS = 2;
    public const int DISCUSSION = 3;
}
