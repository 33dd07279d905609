/*
 * Numbers the kinds of player from 1; a test for NPC alone leaves out CHANGED_NPC.
 */
namespace Orvel.Masters;

public class MultiPlayPlayerType_DEF
{
    public const int PLAYER = 1;
    public const int NPC = 2;
    public const int CHANGED_NPC = 3;
}
