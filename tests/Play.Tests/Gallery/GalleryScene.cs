using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.Play.Tests.Gallery;

/// <summary>The screens outside the battle with the shipped content, a player and a gallery of their parts, but without a server.</summary>
internal static class GalleryScene
{
    private static readonly int[] Members = [10100100, 10100400, 10200100, 10300100, 10500200, 10600100, 10500100, 10400100, 10300400];
    private static readonly int[] Weapons = [21110, 21620, 21530, 21340, 21410, 21220];

    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Gallery");

    /// <summary>Plays a script and answers the lines that it has printed. An error that nobody has caught fails it.</summary>
    public static string[] Play(params IEnumerable<string> steps)
    {
        var errors = new List<Exception>();
        using var output = new StringWriter();
        GameHere.Play(async () =>
        {
            await Open();
            Errors.Raised += (_, error) => errors.Add(error);
            await ScriptRunner.Read(steps, output).Run();
        });
        Assert.Empty(errors);
        return output.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
    }

    private static async Task Open()
    {
        EngineState.Reset();
        Resources.Texts = TextArchive.Open(Path.Combine(Folders.Content, "texts", TextArchive.FileName));
        foreach (var file in Directory.GetFiles(Folder, "*.prefab", SearchOption.AllDirectories))
            Resources.Texts.Add(Path.GetRelativePath(Folder, file).Replace('\\', '/'), file, File.ReadAllText(file));
        SystemInitializeManager.Init();
        ApiCrypto.ApiBaseAddress = new Uri("http://127.0.0.1:9/");
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.NO_TUTORIAL);
        MasterDataStore.Instance.LoadFolder(Path.Combine(Folders.Content, "masters"));
        await PlayerDataStore.DataStore.UpdatePlayerData(
            new GetPlayerRequest(player: true, item: true, character: true, formation: true),
            new GetPlayerResult(
                player: new Player(1, "key", "トルニ", "uid", 1, 6, 0, null, MasterDataStore.Instance.Table<Masters._SD_PlayerBadgeMaster>().Rows[0].ID, null),
                player_stamina: new PlayerStamina(38, 62, ServerClock.Instance.GetNowUnixSeconds(), 0),
                player_club: new PlayerClub(0),
                player_titles: [],
                items: [new(1, DefineMasterID.ITEM_COIN, 7260), new(2, DefineMasterID.ITEM_ORB_FREE, 4520), new(3, 10020010, 7)],
                characters: [.. Members.Select((master, place) => new PlayerCharacter(place + 1, master, 62 - place, 0, "1", 2 + place % 3, 0, 0, 0))],
                equipments: [.. Weapons.Select((master, place) => new PlayerEquipment(place + 11, master, [], place + 5, 0)), new(20, 22240, [new(1011, 1)], 4, 0), new(21, 23130, [], 10, 0)],
                formations: [.. Enumerable.Range(1, 10).Select(Party)]));

        Scenes.Load(DefineScene.CONST_OUTGANE);
        await Delay.Until(static () => MenuController.InstanceOrNone != null);
        var screens = MenuController.Instance;
        screens.Init_BackScreen();
        await Delay.Until(() => screens.IsEndInit);
        screens.Init_HeaderFooter();
        await Delay.Until(() => screens.IsEndInit);
        Manager_MenuAndDialog.Instance.CreateMenu<GalleryMenu>("Gallery/Menu_Gallery");
    }

    /// <summary>Each begins with another character; the last place of every second one is empty.</summary>
    private static PlayerFormation Party(int number) => new(number, 1, 1, number, number == 1 ? "みんなでてっぺん" : "", [.. Enumerable.Range(0, 6).Select(place =>
        place == 5 && number % 2 == 0
            ? new PlayerFormationCharacters(null, null, null, [null])
            : new PlayerFormationCharacters((place + number - 1) % Members.Length + 1, place + 11, place == 0 ? 20 : null, [place < 2 ? 21 : null]))]);
}
