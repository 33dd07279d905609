namespace Orvel.Game;

/// <summary>What came of a request of the framework.</summary>
/// <param name="code">The status of HTTP; 0 when no answer came.</param>
/// <param name="reason">Empty after a success.</param>
public sealed record LudriaAnswer(int code, byte[] data, string reason, LudriaStatus status)
{
    public bool Succeeded => reason == "";
}
