/*
 * Tells how far a load has come; asset managers take error callbacks that receive it.
 */
namespace Orvel.Game;

public enum LoadStatus
{
    none = 0,
    Loading = 1,
    Error = 2,
    Done = 3,
}
