using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>Lets a tap shorten what the player watches: from then on nothing waits any more.</summary>
public sealed class TapSkip(CancellationToken end)
{
    private readonly double _begun = Clock.Time;

    public bool IsSkipped { get; private set; }

    /// <summary>Ends when it is over or the player has tapped.</summary>
    public Task While(Func<bool> runs) => Delay.Until(() => (IsSkipped |= HasTapped()) || !runs(), end);

    public Task Seconds(float seconds)
    {
        var over = Clock.Time + seconds;
        return While(() => Clock.Time < over);
    }

    /// <summary>The second of two quick taps still belongs to the button that has begun all this.</summary>
    private bool HasTapped() => Input.HasTouchBegun && Clock.Time - _begun > Input.SecondsOfDoubleTap;
}
