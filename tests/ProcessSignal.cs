using System.Diagnostics;

namespace Orvel;

/// <summary>What a system or a terminal tells a program. Containers often lack the program kill, but every shell has one of its own.</summary>
internal static class ProcessSignal
{
    public static void Send(string name, int process) => Process.Start("sh", ["-c", $"kill -{name} {process}"]).WaitForExit();
}
