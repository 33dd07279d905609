/*
 * Chooses a step's mark; the step behind the goal is Normal too.
 */
namespace Orvel.OutGame;

public enum WayPointType
{
    Normal = 0,
    Start = 1,
    Goal = 2,
}
