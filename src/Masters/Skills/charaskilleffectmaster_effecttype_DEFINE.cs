/*
 * Names the codes that effect_type of _SD_CharaSkillEffectMaster can hold. The numbers tie table
 * rows to behaviour, so renumbering one changes what existing rows mean. They run in separate
 * blocks with gaps between them, which makes them unfit as array indexes.
 */
namespace Orvel.Masters;

public class charaskilleffectmaster_effecttype_DEFINE
{
    public const int NONE = 0;
    public const int DAMAGE = 1;
    public const int ATTACKDOWN = 18;
    public const int ATTACKUP = 19;
    public const int LONGGUIDE = 1001;
    public const int SHADOWGUIDE = 1002;
    public const int AERIALROCK = 1003;
    public const int BLOCK_CHANGE_ATTRIBUTE = 1004;
    public const int CHARA_ATTACK_DAMAGE = 1005;
    public const int HP_RECOVER = 1020;
    public const int HP_RECOVER_PT = 1021;
    public const int CRITICAL_DAMAGE_UP = 1022;
    public const int CRITICAL_RATE_UP = 1023;
    public const int TRICK_ATTACK_UP = 1024;
    /// <summary>
    /// The ETERNAL_ codes are values of their own, not flags on the plain ones: a check for
    /// CRITICAL_DAMAGE_UP (1022) does not match 1025.
    /// </summary>
    public const int ETERNAL_CRITICAL_DAMAGE_UP = 1025;
    public const int ETERNAL_CRITICAL_RATE_UP = 1026;
    public const int SPECIALATTACK_DAMAGE_UP = 1027;
    public const int ETERNAL_SPECIALATTACK_DAMAGE_UP = 1028;
    public const int BADSTATUS_RECOVERY = 1029;
    /// <summary>
    /// Each FULL_ recovery has its own code, one above its plain form, so both must be handled.
    /// </summary>
    public const int FULL_BADSTATUS_RECOVERY = 1030;
    public const int DEBUFF_RECOVERY = 1031;
    public const int FULL_DEBUFF_RECOVERY = 1032;
    public const int ENEMY_ACTIONTURNUP = 1033;
    public const int LOCK_ORVEL = 1034;
    public const int DAMAGE_UP = 1035;
    public const int DEBUFF_DAMAGE_DOWN = 1036;
    public const int DEBUFF_TAKEN_DAMAGE_UP = 1037;
    public const int TAKEN_DAMAGE_DOWN = 1038;
    public const int SKILL_GAUGE_ADD = 1039;
    public const int TRICKPOINT_ADD = 1040;
    public const int TRICK_ATTACK_DOWN = 1041;
    public const int SKILL_ATTACK_UP = 1050;
    public const int SKILL_ATTACK_UP_TPUSE = 1051;
    public const int SKILL_ATTACK_ALL = 1052;
    public const int FALLBLOCK_DAMAGE_INVALID = 1053;
    public const int MAKE_GROUND = 1054;
    public const int ADHESIVEROCK = 1055;
    public const int HP_REGENERATE = 1056;
}
