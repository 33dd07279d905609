/*
 * Names gacha type 1, the normal gacha.
 */
namespace Orvel.Masters;

public class gachamaster_gacha_type_DEF
{
    public const int NORMAL_GACHA = 1;
}
