/*
 * Numbers the modes of a battle, with solo as the default value.
 */
namespace Orvel.InGame;

public abstract partial class OrvelBattleMain
{
    public enum GameMode
    {
        Solo = 0,
        Match = 1,
        Coop = 2,
    }
}
