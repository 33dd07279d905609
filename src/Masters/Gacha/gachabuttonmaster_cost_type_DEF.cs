/*
 * Numbers the ways to pay for a draw from 1 to 4.
 */
namespace Orvel.Masters;

public class gachabuttonmaster_cost_type_DEF
{
    public const int NORMAL_GACHA = 1;
    public const int ORB_ONLY = 2;
    public const int PAID_ORB_ONLY = 3;
    public const int TICKET_ONLY = 4;
}
