/*
 * Names the numbers by which a field status tells its type, its placer and the kind of effect
 * behind it. The type picks the logic that refreshes the field view, decides which rate sums a
 * status enters, and begins its log key. Falling types are also looked up by the spawn kind of a
 * logged object, so a changed number must still match there.
 */
namespace Orvel.InGame;

public sealed partial class FieldStatusManager
{
    public sealed partial class FieldStatus
    {
        public const int FIELDSTATUS_NONE = 0;
        public const int FIELDSTATUS_ROT_BAN = 1;
        public const int FIELDSTATUS_FOG = 3;
        /// <summary>
        /// Draws from block table type 1, where other types give 0. The first in the list is used.
        /// </summary>
        public const int FIELDSTATUS_BLOCKCHANGE = 6;
        public const int FIELDSTATUS_FLOATMINE = 7;
        public const int FIELDSTATUS_SNOWSTORM = 8;
        public const int FIELDSTATUS_BLOCK_ONFIRE = 13;
        public const int FIELDSTATUS_ROCK_AVALANCHE = 15;
        /// <summary>
        /// The newest one sets the wind; forces of several are not added.
        /// </summary>
        public const int FIELDSTATUS_CROSS_WIND = 17;
        public const int FIELDSTATUS_HORIZON_LASER = 18;
        public const int FIELDSTATUS_ATTRACTION = 20;
        public const int FIELDSTATUS_REPULSION = 21;
        /// <summary>
        /// Waits in the list until its turns are down to 1, then RunOnce_LockOnFallBlock drops the
        /// block and removes it.
        /// </summary>
        public const int FIELDSTATUS_LOCKON_FALLBLOCK = 22;
        public const int FIELDSTATUS_MOBILEMINE = 23;
        public const int FIELDSTATUS_ENEMY_HP_RECOVER = 24;
        public const int FIELDSTATUS_SUICIDE = 25;
        public const int FIELDSTATUS_EARTHQUAKE = 26;
        public const int FIELDSTATUS_SPINNINGSWORD = 27;
        public const int FIELDSTATUS_COMET = 28;
        public const int FIELDSTATUS_ICE_AVALANCHE = 29;
        public const int FIELDSTATUS_FALLFIREBALL = 30;
        public const int FIELDSTATUS_FIREWALLBALL = 31;
        public const int FIELDSTATUS_SUMMON_ENEMY = 32;
        public const int FIELDSTATUS_BUMPER = 33;
        public const int FIELDSTATUS_THEME_BOMB = 34;
        public const int FIELDSTATUS_CHARGE_ATTACK = 35;
        public const int FIELDSTATUS_LONGGUIDE = 1001;
        public const int FIELDSTATUS_SHADOWGUIDE = 1002;
        public const int FIELDSTATUS_AERIALROCK = 1003;
        /// <summary>
        /// Unlike FIELDSTATUS_BLOCKCHANGE, the last in the list wins.
        /// </summary>
        public const int FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE = 1007;
        public const int FIELDSTATUS_HP_RECOVER = 1008;
        public const int FIELDSTATUS_HP_RECOVER_PT = 1009;
        public const int FIELDSTATUS_CRITICAL_DAMAGE_UP = 1010;
        public const int FIELDSTATUS_CRITICAL_RATE_UP = 1011;
        public const int FIELDSTATUS_TRICK_ATTACK_UP = 1012;
        public const int FIELDSTATUS_SPECIALATTACK_DAMAGE_UP = 1013;
        public const int FIELDSTATUS_BADSTATUS_RECOVERY = 1014;
        public const int FIELDSTATUS_FULL_BADSTATUS_RECOVERY = 1015;
        public const int FIELDSTATUS_DEBUFF_RECOVERY = 1016;
        public const int FIELDSTATUS_FULL_DEBUFF_RECOVERY = 1017;
        public const int FIELDSTATUS_NEWBUFF_DAMAGEUP = 1018;
        /// <summary>
        /// The stored power is positive; the rate methods turn it into a negative share.
        /// </summary>
        public const int FIELDSTATUS_NEWBUFF_DAMAGEDOWN = 1019;
        public const int FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP = 1020;
        public const int FIELDSTATUS_NEWBUFF_TAKEDAMAGEDOWN = 1021;
        public const int FIELDSTATUS_TRICK_ATTACK_DOWN = 1022;
        public const int FIELDSTATUS_NEWBUFF_FORCEDAMAGEDOWN = 1023;
        public const int FIELDSTATUS_SKILL_ATTACK_UP = 1024;
        /// <summary>
        /// Adds up with FIELDSTATUS_SKILL_ATTACK_UP, while FIELDSTATUS_SPECIALATTACK_DAMAGE_UP
        /// multiplies the result of both.
        /// </summary>
        public const int FIELDSTATUS_SKILL_ATTACK_UP_TPUSE = 1025;
        public const int FIELDSTATUS_SKILL_ATTACK_ALL = 1026;
        public const int FIELDSTATUS_SKILL_RECOVER = 1027;
        public const int FIELDSTATUS_HP_REGENERATE = 1028;
        public const int FIELDSTATUS_ATTACKUP = 10001;
        /// <summary>
        /// A flat amount must be stored as negative to lower attack, since it is added to those of
        /// FIELDSTATUS_ATTACKUP as it stands.
        /// </summary>
        public const int FIELDSTATUS_ATTACKDOWN = 10002;
        /// <summary>
        /// The power's sign works the other way round here: a positive one takes healing away.
        /// </summary>
        public const int FIELDSTATUS_DEBUFF_RECOVERDOWN = 10004;

        /// <summary>
        /// Members and enemies are both found by number, so the source type must go with the number
        /// to tell them apart.
        /// </summary>
        public const int FIELD_SOURCETYPE_PLAYER = 0;
        public const int FIELD_SOURCETYPE_ENEMY = 1;
        public const int FIELD_SOURCETYPE_MATCHPLAYER = 2;
        public const int FIELD_SOURCETYPE_STAGEGIMMIC = 3;

        public const int FIELD_EFFECTSOURCETYPE_CHARASKILL = 0;
        public const int FIELD_EFFECTSOURCETYPE_ENEMYDISTURB = 1;
        public const int FIELD_EFFECTSOURCETYPE_BIGGINERSUPPORTSKILL = 2;
    }
}
