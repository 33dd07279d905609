/*
 * Numbers the conditions of character abilities. The values 0 to 11 come from CommonTrigger, and
 * those added here run from 12 to 50 without 13, so both classes share one range and a new number
 * must be free in both.
 */
namespace Orvel.Masters;

public class charaabilitymaster_trigger_DEFINE : CommonTrigger
{
    public const int OVERKILL = 12;
    /// <summary>
    /// In the counting pairs OVER is even and UNDER is the next odd number, as with 14 and 15; the
    /// pairs from 46 to 49 keep to this too.
    /// </summary>
    public const int PARTY_ATTRIBUTE_COUNTOVER = 14;
    public const int PARTY_ATTRIBUTE_COUNTUNDER = 15;
    public const int PARTY_RACE_COUNTOVER = 16;
    public const int PARTY_RACE_COUNTUNDER = 17;
    public const int PARTY_WEAPON_COUNTOVER = 18;
    public const int PARTY_WEAPON_COUNTUNDER = 19;
    public const int ENEMY_ATTRIBUTE_COUNTOVER = 20;
    public const int ENEMY_ATTRIBUTE_COUNTUNDER = 21;
    public const int ENEMY_RACE_COUNTOVER = 22;
    public const int ENEMY_RACE_COUNTUNDER = 23;
    public const int ATTRIBUTE_EVEN = 24;
    public const int PARTY_HP_OVER = 25;
    public const int PARTY_HP_UNDER = 26;
    public const int TURN_TRICK_BALANCE = 27;
    public const int TURN_TRICK_FIT = 28;
    public const int TURN_TRICK_JUSTFIT = 29;
    public const int TURN_TRICK_LOW = 30;
    /// <summary>
    /// The angle is 90 times the value less 30: 31 gives 90 degrees and 34 gives 360.
    /// </summary>
    public const int TURN_TRICK_ROLL90 = 31;
    public const int TURN_TRICK_ROLL180 = 32;
    public const int TURN_TRICK_ROLL270 = 33;
    public const int TURN_TRICK_ROLL360 = 34;
    public const int BLOCKS_ATTRIBUTE_OVER = 35;
    public const int BLOCKS_ATTRIBUTE_UNDER = 36;
    public const int GIMMICK_PLAYING = 37;
    /// <summary>
    /// The totals come as four OVER values and then four UNDER values, so the partner lies 4
    /// higher: 38 pairs with 42.
    /// </summary>
    public const int TOTAL_TRICK_BALANCE_OVER = 38;
    public const int TOTAL_TRICK_FIT_OVER = 39;
    public const int TOTAL_TRICK_LOW_OVER = 40;
    public const int TOTAL_TRICK_ROLL_OVER = 41;
    public const int TOTAL_TRICK_BALANCE_UNDER = 42;
    public const int TOTAL_TRICK_FIT_UNDER = 43;
    public const int TOTAL_TRICK_LOW_UNDER = 44;
    public const int TOTAL_TRICK_ROLL_UNDER = 45;
    public const int ENEMY_WEAPON_COUNTOVER = 46;
    public const int ENEMY_WEAPON_COUNTUNDER = 47;
    public const int PARTY_ROLE_COUNTOVER = 48;
    public const int PARTY_ROLE_COUNTUNDER = 49;
    public const int TURN_INTERVAL = 50;
}
