/*
 * Gives each restoration id a fixed number, with None as 0.
 */
namespace Orvel.Game;

public static partial class DefinePlayerInfo
{
    public enum RestorationID
    {
        None = 0,
        Quest_NEW_AREA = 1,
        /// <summary>
        /// One past the last id: a new one takes 2, and Max moves to 3.
        /// </summary>
        Max = 2,
    }
}
