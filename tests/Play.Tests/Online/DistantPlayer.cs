using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>
/// A program that plays on a server of friends, as from a machine of its own. A test can hold it up like one that hangs, end it, and
/// cut its line.
/// </summary>
internal sealed class DistantPlayer : IDisposable
{
    private static readonly string ToHome = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "scripts", "to-home.script"));

    private readonly PlayedProgram _files = new();
    private readonly Process _program;

    /// <param name="steps">What the player does from home on.</param>
    public DistantPlayer(FriendsServer server, string steps) : this(new Uri($"https://{server.Way}"), steps)
    {
    }

    public DistantPlayer(Uri door, string steps)
    {
        Line = new CutLine(door);
        var script = Path.Combine(_files.Folder, "play.script");
        File.WriteAllText(script, $"{ToHome}\n{steps}");
        _program = PlayedProgram.Start("--data", Path.Combine(_files.Folder, "data"), "--script", script, "--headless", "--server", Line.Address.Authority);
    }

    public CutLine Line { get; }

    /// <summary>Waits until the script prints something like this: the step "text" does.</summary>
    public string Hear(Regex expected)
    {
        var said = new List<string>();
        while (_program.StandardOutput.ReadLine() is { } line)
        {
            if (expected.IsMatch(line))
                return line;
            said.Add(line);
        }
        throw new InvalidOperationException($"The program has ended without a word like {expected}. {string.Join('\n', said)}{_program.StandardError.ReadToEnd()}");
    }

    /// <summary>Stands still from now on, as a program does that the system gives no time.</summary>
    public void Freeze() => ProcessSignal.Send("STOP", _program.Id);

    public void Thaw() => ProcessSignal.Send("CONT", _program.Id);

    public void Kill() => _program.Kill();

    /// <summary>Waits for the end of the script, which must have gone well.</summary>
    public void SeeOff()
    {
        Assert.True(_program.WaitForExit(TimeSpan.FromMinutes(3)), "The program has not ended.");
        Assert.True(_program.ExitCode == 0, _program.StandardError.ReadToEnd() + _program.StandardOutput.ReadToEnd());
    }

    public void Dispose()
    {
        if (!_program.HasExited)
            _program.Kill();
        _program.WaitForExit();
        _program.Dispose();
        Line.Dispose();
        _files.Dispose();
    }
}
