/*
 * Scales skill ratios; dividing an int by it drops the fraction.
 */
namespace Orvel.Masters;

public class charaskilleffectmaster_rate_DEFINE
{
    public const int RATIOFACTOR = 10000;
}
