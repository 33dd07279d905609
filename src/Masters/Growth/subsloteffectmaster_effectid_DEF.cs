/*
 * Numbers the sub slot effects; attack and HP have both a NUMBER and a RATIO value, the critical
 * effects only NUMBER.
 */
namespace Orvel.Masters;

public class subsloteffectmaster_effectid_DEF
{
    public const int ATTACKUPNUMBER = 1;
    public const int ATTACKUPRATIO = 2;
    public const int HPUPNUMBER = 3;
    public const int HPUPRATIO = 4;
    public const int CRITICALRATEUPNUMBER = 5;
    public const int CRITICALDAMAGEUPNUMBER = 6;
}
