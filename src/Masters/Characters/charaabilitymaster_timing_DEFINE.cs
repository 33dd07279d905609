/*
 * Numbers the events at which a character's ability is tested, from 1 to 14. An int left at 0
 * matches none of them. The values are separate from the triggers: OVERKILL is 7 here but 12
 * there.
 */
namespace Orvel.Masters;

public class charaabilitymaster_timing_DEFINE
{
    public const int ATTACK = 1;
    public const int BLOCKSTABLE = 2;
    public const int TRICKPLAY = 3;
    public const int CHARACOLORBLOCKS = 4;
    public const int SKILLAFTERSELF = 5;
    public const int SKILLAFTERALL = 6;
    public const int OVERKILL = 7;
    public const int BATTLESTART = 8;
    public const int GIMMICKPLAY = 9;
    public const int TAKEDAMAGE = 10;
    public const int TAKEDAMAGE_FROM_ENEMYATTACK = 11;
    public const int FALLBLOCK = 12;
    public const int HP_RECOVER_FROM_SKILL = 13;
    public const int TURN_UPDATE = 14;
}
