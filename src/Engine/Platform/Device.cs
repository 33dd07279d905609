using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Orvel.Engine;

/// <summary>What the program knows and asks of the machine it runs on.</summary>
public static class Device
{
    public static string OperatingSystem => RuntimeInformation.OSDescription;

    public static string Model => $"{RuntimeInformation.OSArchitecture} {Environment.ProcessorCount}";

    /// <summary>The version of the program.</summary>
    public static string Version { get; set; } = typeof(Device).Assembly.GetName().Version!.ToString(fieldCount: 3);

    /// <summary>The address that the program was started with, if any.</summary>
    public static string LaunchAddress { get; set; } = "";

    /// <summary>Told when the player wants to leave, or the program itself.</summary>
    public static event Action? Quitting;

    /// <summary>Saves what the player is in the middle of; asked before the program ends, whoever ends it.</summary>
    public static Func<Task> Finish { get; set; } = static () => Task.CompletedTask;

    public static Action<string> SetClipboard { get; set; } = static _ => { };

    public static Func<string> GetClipboard { get; set; } = static () => "";

    public static Action<bool> KeepScreenAwake { get; set; } = static _ => { };

    /// <summary>None on a machine that stands at a desk.</summary>
    public static Func<Battery?> ReadBattery { get; set; } = static () => null;

    public static long FreeSpace(string folder) => new DriveInfo(Path.GetFullPath(folder)).AvailableFreeSpace;

    /// <summary>Shows a page in the player's own browser. An empty address, or one that is no page, opens nothing.</summary>
    public static void Open(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var page) && page.Scheme is "http" or "https")
            Errors.Guard(() => Process.Start(new ProcessStartInfo(page!.AbsoluteUri) { UseShellExecute = true }));
    }

    public static void Quit() => Quitting?.Invoke();
}
