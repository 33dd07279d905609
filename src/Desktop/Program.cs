/*
 * Starts the game, or a server for friends, and turns expected failures into a sentence and an
 * exit code. Main reads the words, Run sets the data folder and chooses between help, serving and
 * playing, and Play connects the game to its own server or a friend's. Begin then starts the game
 * and the script, if there is one, under the headless loop or the window.
 */
using System.Text;
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.OutGame;

namespace Orvel;

internal static class Program
{
    private const int Failure = 1, Misunderstood = 2;
    private const string Icon = "icon.png";

    private static int Main(string[] words)
    {
        Console.OutputEncoding = Encoding.UTF8; // Windows would make question marks of Japanese.
        try
        {
            return Run(CommandLine.Read(words));
        }
        catch (CommandLineException error) { return Say($"{error.Message} See --help.", Misunderstood); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ScriptException) { return Say(error.Message); }
    }

    private static int Run(CommandLine line)
    {
        if (line.WantsHelp)
        {
            Console.WriteLine(CommandLine.Help);
            return 0;
        }
        Folders.Use(line.DataFolder ?? Folders.ForUser("Orvel"));
        // Serving takes no lock on Folders.Persistent, so the game can be started beside it with
        // the same data.
        if (line.Serve != null)
        {
            FriendsServer.Run(line.Serve);
            return 0;
        }
        using var data = FolderLock.TakeSoon(Folders.Persistent).GetAwaiter().GetResult();
        if (data == null)
            return Say($"Orvel is already running with the data in '{Folders.Persistent}'. A second player needs a folder of his own: --data DIR.");
        Play(line);
        return 0;
    }

    private static int Say(string sentence, int code = Failure)
    {
        Console.Error.WriteLine(sentence);
        return code;
    }

    private static void Play(CommandLine line)
    {
        var script = line.Script == null ? null : ScriptRunner.Read(File.ReadLines(line.Script));
        using var server = line.Server == null ? new OwnServer() : null;
        var address = server?.Address() ?? Task.FromResult(line.Server!);
        // Find gets the method, not the task: a new call of Address can retry a start that has
        // failed, while the task in address keeps its failure.
        Ludria.Find = server == null ? () => Task.FromResult(line.Server!) : server.Address;
        AssetBundleManager.Instance.UseLocalData = server != null;
        Device.LaunchAddress = line.LaunchAddress;
        if (line.IsHeadless)
            PlayHeadless(address, script, line.Start);
        else
            PlayInWindow(address, script, line.Start);
    }

    private static void PlayHeadless(Task<Uri> server, ScriptRunner? script, GameStart start)
    {
        HeadlessLoop.Run(() => Begin(server, script, start));
        Scenes.EndAll();
    }

    private static void PlayInWindow(Task<Uri> server, ScriptRunner? script, GameStart start)
    {
        Prefab.WarmUp().Forget(nameof(Prefab.WarmUp));
        using var window = OpenWindow();
        var play = Begin(server, script, start);
        // Goes on while Begin is under way and after it gives false, which it does at once without
        // a script. True or a failure ends the window.
        window.Run(() => !play.IsCompleted || play is { IsCompletedSuccessfully: true, Result: false });
        Scenes.EndAll();
        // Throws a script's failure on to Main, but only after the scenes have ended. A play still
        // under way is not waited for.
        if (play.IsCompleted)
            play.GetAwaiter().GetResult();
    }

    private static GameWindow OpenWindow()
    {
        using var icon = typeof(Program).Assembly.GetManifestResourceStream(Icon);
        try { return new GameWindow("Orvel", icon: icon); }
        catch (InvalidOperationException error) { throw new IOException(error.Message, error); }
    }

    /// <summary>
    /// Ends with the script; true when the program is to end too. A server that fails ends a script; a player is told by the title.
    /// </summary>
    private static async Task<bool> Begin(Task<Uri> server, ScriptRunner? script, GameStart start)
    {
        SystemInitializeManager.Begin(server, start);
        if (script == null)
            return false;
        var playing = script.Run();
        // The inner await gives whichever task ended first, the outer one throws its failure. So a
        // failed server stops a script that might otherwise wait for it forever.
        await await Task.WhenAny(server, playing);
        if (!await playing)
            return false;
        await Device.Finish();
        return true;
    }
}
