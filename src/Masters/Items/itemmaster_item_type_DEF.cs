/*
 * Numbers the kinds of item kept in item_type. GetItemDataByType compares them exactly, so related
 * kinds have to be asked for one by one.
 */
namespace Orvel.Masters;

public class itemmaster_item_type_DEF
{
    public const int COIN = 1;
    public const int REAL_MONEY = 2;
    public const int FP = 3;
    public const int EXCHANGE = 4;
    /// <summary>
    /// STAMINA, BATTLE and EVENT have a _P value here and an _R value 3 higher: 5 and 8, 6 and 9, 7
    /// and 10.
    /// </summary>
    public const int STAMINA_P = 5;
    public const int BATTLE_P = 6;
    public const int EVENT_P = 7;
    public const int STAMINA_R = 8;
    public const int BATTLE_R = 9;
    public const int EVENT_R = 10;
    public const int EXP = 11;
    public const int TICKET = 12;
    public const int CHARASOUL = 13;
    public const int MATERIAL_C = 14;
    public const int SECRETPIECE = 15;
    public const int TROPHY_P = 16;
    public const int SEASONPASS_P = 17;
    public const int VS_P = 18;
    public const int GMILEAGE_P = 19;
    public const int BILLING = 20;
    public const int DUMMY = 21;
    public const int MATERIAL_E = 22;
    public const int STAMP = 23;
    /// <summary>
    /// Event kinds do not form one range: they stand at 7, 10, 24 to 26 and 30.
    /// </summary>
    public const int EVENT_CUMULATIVE = 24;
    public const int EVENT_ITEM = 25;
    public const int EVENT_TICKET = 26;
    public const int FREE_P = 27;
    public const int FARE_P = 28;
    public const int MATERIAL_P = 29;
    public const int EVENT_BOX_TICKET = 30;
    public const int RUNE = 31;
    public const int TRIAL_TICKET = 32;
    /// <summary>
    /// The numbers jump from 32 to 90, so they cannot be walked as an unbroken run.
    /// </summary>
    public const int SCENARIO = 90;
}
