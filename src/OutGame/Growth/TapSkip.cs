using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets a tap shorten what the player watches: from then on nothing waits any more.</summary>
public sealed class TapSkip(CancellationToken end)
{
    public bool IsSkipped { get; private set; }

    /// <summary>Ends when it is over or the player has tapped.</summary>
    public Task While(Func<bool> runs) => Delay.Until(() => (IsSkipped |= HasTapped()) || !runs(), end);

    public Task Seconds(float seconds)
    {
        var over = Clock.Time + seconds;
        return While(() => Clock.Time < over);
    }

    private static bool HasTapped()
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                return true;
        }
        return false;
    }
}
