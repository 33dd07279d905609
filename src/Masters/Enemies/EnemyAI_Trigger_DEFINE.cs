/*
 * Numbers the conditions under which an enemy takes a step of its routine, mostly in tens with
 * related ones close together. The numbering is not that of CommonTrigger: 10 is HP_UNDER here but
 * ELAPSEDTIMEOVER there.
 */
namespace Orvel.Masters;

public class EnemyAI_Trigger_DEFINE
{
    public const int NONE = 0;
    public const int HP_UNDER = 10;
    public const int TURN_UNDER = 20;
    public const int REMAINENEMYNUM_UNDER = 30;
    public const int TRICKPLAYPOINT_UNDER = 40;
    public const int ORVELHEIGHT_UNDER = 50;
    public const int BLOCKNUM_UNDER = 60;
    /// <summary>
    /// The value is 70 plus the number of the attribute, so attribute 3 has 73.
    /// </summary>
    public const int PARTY_ATTRIBUTE1_COUNTOUNDER = 71;
    public const int PARTY_ATTRIBUTE2_COUNTOUNDER = 72;
    public const int PARTY_ATTRIBUTE3_COUNTOUNDER = 73;
    public const int PARTY_ATTRIBUTE4_COUNTOUNDER = 74;
    public const int PARTY_ATTRIBUTE5_COUNTOUNDER = 75;
    public const int PARTY_ATTRIBUTE6_COUNTOUNDER = 76;
    public const int PARTY_BAD_STATUS_TYPE = 77;
    public const int ENEMYALIVE = 80;
    public const int ENEMYNOTALIVE = 81;
    public const int PARTY_HP_UNDER = 90;
    public const int X_TURN_Y_DAMAGE = 100;
}
