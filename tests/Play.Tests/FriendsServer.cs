using System.Diagnostics;

namespace Orvel.Play.Tests;

/// <summary>A program that does nothing but let friends in.</summary>
internal sealed class FriendsServer : IDisposable
{
    private readonly Process _program;

    public FriendsServer(string data)
    {
        _program = PlayedProgram.Start("--data", data, "--serve", "127.0.0.1:0");
        string? line;
        do
            line = _program.StandardOutput.ReadLine();
        while (line?.Contains("--server") == false);
        Way = line!.Split(' ')[^1];
    }

    /// <summary>What friends type behind "--server".</summary>
    public string Way { get; }

    public void Dispose()
    {
        _program.Kill();
        _program.Dispose();
    }
}
