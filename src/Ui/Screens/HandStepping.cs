using System.Collections;

namespace Orvel.Game;

/// <summary>Routines that a component keeps in a field and steps by itself, once a frame; what they yield does not matter.</summary>
public static class HandStepping
{
    /// <summary>Empties the field when the routine has ended, unless it holds another one by then.</summary>
    public static void Step(ref IEnumerator? field)
    {
        var steps = field;
        if (steps?.MoveNext() == false && field == steps)
            field = null;
    }
}
