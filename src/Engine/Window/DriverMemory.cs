using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>
/// A software driver keeps all pictures in the program's own memory. On Linux the system would hand that out in small pages,
/// take it back after every picture, and clear it anew: that takes several times as long as filling it.
/// </summary>
internal static unsafe partial class DriverMemory
{
    private const int TrimThreshold = -1, GrowthStep = -2, OwnMappingThreshold = -3, InLargePages = 14;
    private const int NeverTrimmed = 1_000_000_000, LargestShared = 32 << 20, Reserve = 768 << 20, LargePage = 2 << 20, KeptFree = 64 << 20;

    /// <summary>Reserves memory in large pages; what is never used of it is never taken.</summary>
    public static void Prepare()
    {
        if (!OperatingSystem.IsLinux())
            return;
        SetOption(TrimThreshold, NeverTrimmed);
        SetOption(OwnMappingThreshold, LargestShared);
        SetOption(GrowthStep, Reserve);
        var first = NativeMemory.Alloc(LargestShared / 2);
        Advise(((nuint)first / LargePage + 1) * LargePage, Reserve, InLargePages);
        NativeMemory.Free(first);
        SetOption(GrowthStep, 0);
    }

    /// <summary>Gives the system back what is free, but for what the next pictures need. That takes up to a few frames.</summary>
    public static void Return()
    {
        if (OperatingSystem.IsLinux())
            _ = Trim(KeptFree);
    }

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint kept);

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(nuint start, nuint length, int advice);
}
