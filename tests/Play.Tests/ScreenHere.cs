using System.Collections.Concurrent;
using Orvel.Engine;
using Orvel.Game;
using Orvel.InGame;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Rooms;
using Orvel.Server;
using Orvel.Server.Players;
using Orvel.Server.Security;

namespace Orvel.Play.Tests;

/// <summary>Plays the screens outside the battle as a new player meets them: with the shipped content, home below, and the real server behind.</summary>
internal static class ScreenHere
{
    private static readonly Lazy<GameServer> Server = new(StartServer);
    private static readonly ConcurrentQueue<Exception> Faults = new();
    private static readonly ConcurrentQueue<string> Told = new();

    public static Uri Address => Server.Value.Address;

    public static RoomHall Hall => Server.Value.Hall;

    public static PlayerStore Players => Server.Value.Players;

    /// <summary>Opens a screen, plays a script there and answers the lines that it has printed.</summary>
    /// <param name="arrange">Gives the player what the test needs, by the server's own rules.</param>
    public static string[] Play(Action<Account> arrange, Action<Manager_MenuAndDialog> open, params IEnumerable<string> steps)
    {
        using var output = new StringWriter();
        Play(arrange, async screens =>
        {
            open(screens);
            await ScriptRunner.Read(steps, output).Run();
        });
        return output.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }

    /// <summary>The same for steps in code.</summary>
    /// <param name="ahead">How far the clock of game and server is ahead.</param>
    public static void Play(Action<Account> arrange, Func<Manager_MenuAndDialog, Task> steps, bool expectsErrors = false, TimeSpan ahead = default)
    {
        Faults.Clear();
        Told.Clear();
        try
        {
            GameHere.Play(async () =>
            {
                await Enter(arrange);
                await OpenHome();
                await steps(Manager_MenuAndDialog.Instance);
            }, expectsErrors, ahead);
        }
        catch (ScriptException error) when (!Told.IsEmpty)
        {
            throw new ScriptException($"{error.Message}\n  The server says: {string.Join(" ", Told)}", error);
        }
        Assert.Empty(Faults);
    }

    /// <summary>Looks at the player's account, or changes it behind the game's back.</summary>
    public static void Account(Action<Account> work) => Server.Value.Players.Transact(transaction =>
        work(transaction.Open(transaction.Accounts.FindByAuthKey(Secret.Hash(AccountCredentials.Uuid))!.Value)));

    private static async Task Enter(Action<Account> arrange)
    {
        SystemInitializeManager.Init();
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        PlayerDataStore.Instance.Initialize();
        AssetBundleManager.Instance.UseLocalData = true;
        Assert.True(await AccountService.MeetServerAsync(Server.Value.Address));
        ApiCrypto.Use((await Endpoints.EntrypointApi.SendAsync(new EntrypointRequest(""))).Data!);
        Assert.True(await AccountService.RegisterAsync("トルニ", DefineEtc.PLAYER_GENDER.FEMALE));
        Account(arrange);
        Assert.True(await AccountService.EnterAsync());
        TitleBoot.LoginBonusData = [];
    }

    private static async Task OpenHome()
    {
        Tutorial.Instance.DialogFlags = Tutorial.DIALOG_FLAG.ALL;
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.NO_TUTORIAL).Save();
        SessionData.Reset();
        OutGameBoot.FromTitle = false;
        Assert.True(OutGameBoot.PrepareSession());
        OutGameBoot.TRANSITION_PARAM = new TransitionParam { ToMenuPath = DefineOutGameUI.HOME };
        Scenes.Load(DefineScene.CONST_OUTGANE);
        await GameHere.Run("wait Button_quest");
    }

    private static GameServer StartServer() => Task.Run(() => GameServer.StartAsync(new ServerSettings
    {
        DataFolder = Directory.CreateTempSubdirectory("orvel-server-").FullName,
        ContentFolder = Folders.Content,
        Time = new GameTime(),
        ReportFault = Faults.Enqueue,
        Tell = Told.Enqueue,
    })).GetAwaiter().GetResult();
}
