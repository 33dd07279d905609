/*
 * Gives each kind of scene a bit of its own, so that several can be combined in one value, as
 * Title | OutGame is 3; a new kind takes the next power of two, 16.
 */
namespace Orvel.Game;

public static partial class DefineScene
{
    [Flags]
    public enum SceneType
    {
        Unknown = 0,
        Title = 1,
        OutGame = 2,
        Adventure = 4,
        InGame = 8,
    }
}
