using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>One share in a wait; dispose it to let go. Letting go twice does no harm.</summary>
public sealed class Hold : IDisposable
{
    private readonly string _reason;
    private readonly Component? _owner;
    private bool _isReleased;

    internal Hold(string reason, Component? owner) => (_reason, _owner) = (reason, owner);

    internal bool IsOver => _isReleased || _owner is { IsActive: false };

    public void Dispose() => _isReleased = true;

    public override string ToString() => _reason;
}
