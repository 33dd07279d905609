/*
 * Numbers what a skill board piece grants, as kept in open_powertype; the values leave gaps
 * between groups.
 */
namespace Orvel.Masters;

public class skillboardmaster_powertype_DEF
{
    public const int LIMITBREAK_LEVEL = 1;
    /// <summary>
    /// One open piece of this type is enough for MasterTables.IsEvolved to return true.
    /// </summary>
    public const int EVOLUTION = 2;
    public const int SKILL_LVUP = 3;
    public const int HP_ADD = 4;
    public const int ATK_ADD = 5;
    public const int TA_ADD = 6;
    public const int SP_ADD = 7;
    /// <summary>
    /// An ability's LVUP value is its OPEN value plus 10: ABILITY3 opens at 12 and levels up at 22.
    /// RESIST1 follows suit with 30 and 40.
    /// </summary>
    public const int ABILITY1_OPEN = 10;
    public const int ABILITY2_OPEN = 11;
    public const int ABILITY3_OPEN = 12;
    public const int ABILITY4_OPEN = 13;
    public const int ABILITY1_LVUP = 20;
    public const int ABILITY2_LVUP = 21;
    public const int ABILITY3_LVUP = 22;
    public const int ABILITY4_LVUP = 23;
    public const int RESIST1_OPEN = 30;
    public const int RESIST1_LVUP = 40;
}
