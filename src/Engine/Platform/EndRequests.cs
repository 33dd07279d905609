using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>
/// Hears when the program is to end: somebody presses Ctrl+C, the terminal closes, or the session. Whoever asks twice need not wait.
/// </summary>
public sealed class EndRequests : IDisposable
{
    private readonly Action _end;
    private readonly PosixSignalRegistration[] _signals;
    private volatile bool _isAsked;

    /// <param name="end">Called on another thread. The program ends by itself when it is ready.</param>
    public EndRequests(Action end)
    {
        _end = end;
        _signals = [.. new[] { PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Hear))];
        if (OperatingSystem.IsWindows())
            LogOff.Hear(end);
    }

    /// <summary>On Windows they stay for the rest of the program: while one is being heard, whoever lets go of them waits for its end.</summary>
    public void Dispose()
    {
        if (OperatingSystem.IsWindows())
            return;
        foreach (var signal in _signals)
            signal.Dispose();
    }

    private void Hear(PosixSignalContext context)
    {
        // A terminal that closes says so twice at once, and a session that ends says it beside its own request, in any order.
        var isHangUp = context.Signal == PosixSignal.SIGHUP;
        context.Cancel = isHangUp || !_isAsked;
        _isAsked |= !isHangUp;
        _end();
        // There the program would be gone as soon as this returns, except after Ctrl+C.
        if (OperatingSystem.IsWindows() && context.Signal != PosixSignal.SIGINT)
            Thread.Sleep(Timeout.Infinite);
    }
}
