using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>
/// A wait that several things can raise at once: it lasts until the last of them lets go. A hold also ends when its owner
/// ends or is switched off, so that nothing waits for a show that nobody gives any more.
/// </summary>
public sealed class Holds
{
    private readonly List<Hold> _left = [];

    public bool IsHeld
    {
        get
        {
            _left.RemoveAll(static x => x.IsOver);
            return _left.Count > 0;
        }
    }

    /// <summary>Raises the wait until the answer is disposed.</summary>
    /// <param name="reason">Who waits for what; the log and the tests name it.</param>
    public Hold Take(string reason, Component? owner = null)
    {
        var hold = new Hold(reason, owner);
        _left.Add(hold);
        return hold;
    }

    /// <summary>Lets go of everything.</summary>
    public void Clear()
    {
        foreach (var hold in _left)
            hold.Dispose();
        _left.Clear();
    }

    public override string ToString() => string.Join(", ", _left.Where(static x => !x.IsOver));
}
