/*
 * Holds the factor 10000 for rates of enemy gimmick skill effects.
 */
namespace Orvel.Masters;

public class enemygimmick_skilleffectmaster_rate_DEFINE
{
    public const int RATIOFACTOR = 10000;
}
