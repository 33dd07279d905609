/*
 * Extends the codes of CommonTrigger with 12 to 37 for add_skill_trigger of _SD_CharaSkillMaster.
 * A new code must differ from the inherited ones too, since both share one column.
 */
namespace Orvel.Masters;

public class charaskillmaster_trigger_DEFINE : CommonTrigger
{
    /// <summary>
    /// OVER and UNDER come in pairs, the even code for OVER and the next odd one for UNDER: 12 and
    /// 13 here, 36 and 37 at the end.
    /// </summary>
    public const int SKILLUSE_RACE_COUNTOVER = 12;
    public const int SKILLUSE_RACE_COUNTUNDER = 13;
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
    public const int PARTY_HP_OVER = 24;
    public const int PARTY_HP_UNDER = 25;
    public const int TARGET_HP_OVER = 26;
    public const int TARGET_HP_UNDER = 27;
    /// <summary>
    /// This code and the next stand alone, with no opposite.
    /// </summary>
    public const int IN_BAD_STATE = 28;
    public const int IN_DEBUFF = 29;
    public const int ENEMY_NUM_OVER = 30;
    public const int ENEMY_NUM_UNDER = 31;
    public const int WAVE_NUM_OVER = 32;
    public const int WAVE_NUM_UNDER = 33;
    public const int IF_BOSS = 34;
    public const int IF_NOT_BOSS = 35;
    public const int PARTY_ROLE_COUNTOVER = 36;
    public const int PARTY_ROLE_COUNTUNDER = 37;
}
