namespace Orvel.Game;

public partial class MenuController
{
    private int _tellers;

    /// <summary>
    /// The player sees the screen on top, and has been told everything that came before: now something may open by itself. Two at once would
    /// lie over each other, and what is covered would count as read.
    /// </summary>
    public bool IsFree => IsQuiet && _tellers == 0;

    /// <summary>For whoever tells the player one thing after another: nothing else opens by itself in between, until this is disposed.</summary>
    public IDisposable Tell() => new MethodsScope(() => _tellers++, () => _tellers--);
}
