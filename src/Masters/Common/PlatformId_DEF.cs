/*
 * Numbers the platforms from 1, with EDITOR set well apart at 99.
 */
namespace Orvel.Masters;

public class PlatformId_DEF
{
    public const int IOS = 1;
    public const int ANDROID = 2;
    public const int EDITOR = 99;
}
