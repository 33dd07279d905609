/*
 * Takes a developer into a battle, or into the match test menu, without the usual screens. Both
 * ways first pass through EnterServer, which finds the server, sets up encryption, loads the
 * master data, signs in and prepares the session, in that order. Begin then looks up the quest,
 * selects a formation and has the battle prepared before changing the scene. Failures that are
 * checked here end in a NoticeException with a readable sentence.
 */
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Leads those who work on battles straight into one: with a real account and a prepared quest, but without any screen.</summary>
public static class DirectBattle
{
    /// <summary>
    /// The number of the formation to play with; WhyNot must ask with the same one to get the
    /// matching refusal.
    /// </summary>
    private const int Formation = 1;

    public static async Task Begin(Task<Uri> server, int quest)
    {
        await EnterServer(server);
        var battle = ToInGame.Of(quest) ?? throw new NoticeException($"The quest {quest} does not exist.");
        // First throws if the account has no formation with this number.
        battle.SelectFormation(new FormationSet.FormationSetData(PlayerDataStore.DataStore.Formations.Values.First(static x => x.formation_number == Formation)));
        // A refusal costs a second request, because Prepare only tells that it failed; WhyNot
        // brings the server's message, which may be null and then adds nothing.
        if (!await battle.Prepare())
            throw new NoticeException($"The quest {quest} cannot be played now. {await WhyNot(quest)}");
        battle.GoInGame(DefineScene.CONST_INGAME_MAIN);
    }

    /// <summary>To the menu in which matches can be tried.</summary>
    public static async Task BeginMatch(Task<Uri> server)
    {
        // The same entry as for a quest, so the menu finds master data, account and session ready.
        await EnterServer(server);
        new ToOutGame().GoToOutGame(DefineOutGameUI.MATCH_TEST_GAME);
    }

    /// <summary>Screens only need to know that the server has refused; here it is asked once more, for its own sentence.</summary>
    private static async Task<object?> WhyNot(int quest) => (await Endpoints.PrepareQuestApi.SendAsync(
        new PrepareQuestRequest(quest, Formation), null, ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS)).Error?.message;

    private static async Task EnterServer(Task<Uri> server)
    {
        ServerClock.CreateInstance();
        var address = await server;
        if (!await AccountService.MeetServerAsync(address))
            throw new NoticeException($"No server of this game answers at {address}.");
        // The answer to the entrypoint request goes to ApiCrypto before master data or account are
        // asked for.
        ApiCrypto.Use(await Ask(Endpoints.EntrypointApi, new EntrypointRequest("")));
        await LoadMasters();
        await SignIn();
        OutGameTutorialManager.SkipWhereAsked();
        OutGameBoot.PrepareSession();
    }

    private static async Task LoadMasters()
    {
        // The list from the server has to be set before the download, and the download finished
        // before loading.
        MasterDataStore.Instance.SetUp((await Ask(Endpoints.MastersApi, new ApiEmptyBody())).list);
        await MasterDataStore.Instance.DownLoad();
        await MasterDataStore.Instance.LoadAsync();
    }

    private static async Task SignIn()
    {
        // `&&` binds before `||`: registration is tried only without an account, and a failed one
        // throws without trying to enter. With an account it goes straight to EnterAsync.
        if (!AccountCredentials.HasAccount() && !await AccountService.RegisterAsync("みなと", DefineEtc.PLAYER_GENDER.MALE) || !await AccountService.EnterAsync())
            throw new NoticeException("The server has refused the account.");
    }

    /// <summary>
    /// Callers get either the data or an exception, so they need not check for errors themselves.
    /// </summary>
    private static async Task<TResult> Ask<TRequest, TResult>(Endpoint<TRequest, TResult> path, TRequest request) where TRequest : Message where TResult : Message
    {
        var response = await path.SendAsync(request, null, ApiRequestHandling.ALL);
        return response.IsError ? throw new NoticeException($"The server does not answer {typeof(TRequest).Name}.") : response.Data!;
    }
}
