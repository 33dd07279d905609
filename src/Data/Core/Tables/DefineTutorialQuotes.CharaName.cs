/*
 * Numbers the tutorial's characters by their place in CHARACTER_ID and CHARACTER_NAME, so the
 * values have to run from 0 without gaps and in the order of those lists.
 */
namespace Orvel.Game;

public static partial class DefineTutorialQuotes
{
    public enum CharaName
    {
        Ravir = 0,
        Reonni = 1,
        Torni = 2,
        Tore = 3,
    }
}
