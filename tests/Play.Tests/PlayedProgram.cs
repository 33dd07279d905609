using System.Diagnostics;
using SkiaSharp;

namespace Orvel.Play.Tests;

/// <summary>The program as players start it, played by a script, with data of its own.</summary>
internal sealed class PlayedProgram : IDisposable
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(4);

    public string Folder { get; } = Directory.CreateTempSubdirectory("orvel-play-").FullName;

    private string PicturePath => Path.Combine(Folder, "picture.png");

    /// <summary>Runs the steps, which name the picture "{picture}", and answers exit code and what the program has said.</summary>
    public (int Code, string Said) Play(string steps, params string[] options)
    {
        var script = Path.Combine(Folder, "play.script");
        File.WriteAllText(script, steps.Replace("{picture}", PicturePath));
        return Run(["--data", Path.Combine(Folder, "data"), "--script", script, .. options]);
    }

    public static (int Code, string Said) Run(params string[] words)
    {
        using var program = Start(words);
        var said = program.StandardOutput.ReadToEndAsync();
        var complaints = program.StandardError.ReadToEndAsync();
        if (!program.WaitForExit(Patience))
        {
            program.Kill();
            return (-1, "The program has not ended.");
        }
        return (program.ExitCode, said.Result + complaints.Result);
    }

    public static Process Start(params string[] words) => Process.Start(
        new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Orvel.dll"), .. words])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["XDG_DATA_HOME"] = "/dev/null/nowhere" }, // With a folder of its own it needs no usual one.
        })!;

    public SKBitmap ReadPicture() => SKBitmap.Decode(PicturePath);

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
