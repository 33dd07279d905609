using System.Runtime.InteropServices;
using System.Runtime.Versioning;

namespace Orvel.Engine;

/// <summary>
/// Windows tells its windows, and nobody else, that the user logs off, and ends a program when all of them have answered. One that
/// nobody sees answers for this program, and never does: it ends by itself, within the five seconds that it is given.
/// </summary>
[SupportedOSPlatform("windows")]
internal static unsafe partial class LogOff
{
    private const int Procedure = -4;
    private const uint EndSession = 0x16;
    private const int LargestMessage = 64;

    private static Action? _end;

    public static void Hear(Action end)
    {
        if (Interlocked.Exchange(ref _end, end) == null)
            new Thread(Listen) { IsBackground = true }.Start();
    }

    private static void Listen()
    {
        nint window;
        fixed (char* kind = "Static")
            window = CreateWindow(0, kind, null, 0, 0, 0, 0, 0, 0, 0, 0, 0);
        SetWindowLong(window, Procedure, (nint)(delegate* unmanaged<nint, uint, nint, nint, nint>)&Answer);
        var message = stackalloc byte[LargestMessage];
        while (GetMessage(message, 0, 0, 0) > 0)
        {
        }
    }

    /// <param name="isEnding">What this parameter says depends on the message.</param>
    [UnmanagedCallersOnly]
    private static nint Answer(nint window, uint message, nint isEnding, nint details)
    {
        if (message != EndSession || isEnding == 0)
            return AnswerAsUsual(window, message, isEnding, details);
        _end!();
        Thread.Sleep(Timeout.Infinite);
        return 0;
    }

    [LibraryImport("user32", EntryPoint = "CreateWindowExW")]
    private static partial nint CreateWindow(uint moreStyle, char* kind, char* title, uint style, int x, int y, int width, int height, nint parent, nint menu, nint program, nint data);

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int index, nint value);

    [LibraryImport("user32", EntryPoint = "GetMessageW")]
    private static partial int GetMessage(byte* message, nint window, uint first, uint last);

    [LibraryImport("user32", EntryPoint = "DefWindowProcW")]
    private static partial nint AnswerAsUsual(nint window, uint message, nint first, nint second);
}
