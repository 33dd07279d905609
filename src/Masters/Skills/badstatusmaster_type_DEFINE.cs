/*
 * Numbers the kinds of bad status from 1 to 18 without gaps.
 */
namespace Orvel.Masters;

public class badstatusmaster_type_DEFINE
{
    public const int POISON = 1;
    /// <summary>
    /// OLD_CURSE (2) and CURSE (16) are different codes, so a check for one misses the other;
    /// confusion and weakness are split likewise.
    /// </summary>
    public const int OLD_CURSE = 2;
    public const int SICKNESS = 3;
    public const int STUN = 4;
    public const int SLEEP = 5;
    public const int PARALYSIS = 6;
    public const int SEAL = 7;
    public const int FEAR = 8;
    public const int SILENCE = 9;
    public const int OBLIVION = 10;
    public const int VOID = 11;
    public const int OLD_CONFUSION = 12;
    public const int OLD_WEAKNESS = 13;
    public const int CONFUSION = 14;
    public const int WEAKNESS = 15;
    public const int CURSE = 16;
    public const int BLEEDING = 17;
    public const int ELECTRIC = 18;
}
