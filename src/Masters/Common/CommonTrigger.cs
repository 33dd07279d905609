/*
 * Numbers the shared conditions from 0 to 11. charaabilitymaster_trigger_DEFINE inherits them and
 * goes on from 12, so a number added here must not be one used there.
 */
namespace Orvel.Masters;

/// <summary>The conditions that abilities and skills of characters and enemies share.</summary>
public class CommonTrigger
{
    public const int NONE = 0;
    public const int ALWAYS = 1;
    /// <summary>
    /// From here on OVER is even and its UNDER is one higher, up to 10 and 11.
    /// </summary>
    public const int BLOCKSOVER = 2;
    public const int BLOCKSUNDER = 3;
    public const int ORVELHIEGHTOVER = 4;
    public const int ORVELHIEGHTUNDER = 5;
    public const int TRICKPTOVER = 6;
    public const int TRICKPTUNDER = 7;
    public const int TRICKCOMBOOVER = 8;
    public const int TRICKCOMBOUNDER = 9;
    public const int ELAPSEDTIMEOVER = 10;
    public const int ELAPSEDTIMEUNDER = 11;
}
