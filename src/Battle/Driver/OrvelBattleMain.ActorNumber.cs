/*
 * Pairs two actor numbers in an immutable value compared by content.
 */
namespace Orvel.InGame;

public abstract partial class OrvelBattleMain
{
    public readonly record struct ActorNumber(int networkActorNumber, int playerNumber);
}
