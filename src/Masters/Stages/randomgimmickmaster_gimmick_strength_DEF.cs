/*
 * Numbers gimmick strengths from 1, so a default 0 matches neither.
 */
namespace Orvel.Masters;

public class randomgimmickmaster_gimmick_strength_DEF
{
    public const int WEAK = 1;
    public const int STRONG = 2;
}
