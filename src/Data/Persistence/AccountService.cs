using Orvel.Engine;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>What happens to the player's account as a whole.</summary>
public static class AccountService
{
    private const string UnseenBonuses = "LOGIN_BONUS_UNSEEN";

    /// <summary>What the logins have brought and no screen has shown yet. The server names a bonus only until the game goes on, so they outlast the program.</summary>
    public static IReadOnlyList<LoginBonusItem> LoginBonusData
    {
        get
        {
            List<LoginBonusItem> bonuses = [];
            foreach (var text in CommonPlayerPrefs.GetString(UnseenBonuses).Split(' '))
                if (text.Split(':') is [var bonus, var day] && int.TryParse(bonus, out var id) && int.TryParse(day, out var count))
                    bonuses.Add(new LoginBonusItem(id, count));
            return bonuses;
        }
        set => CommonPlayerPrefs.SetString(UnseenBonuses, string.Join(' ', value.Select(static x => $"{x.login_bonus_master_id}:{x.cnt}")));
    }

    /// <summary>The game day on which the player has last come in; none before.</summary>
    public static long? DayOfLogin { get; private set; }

    /// <summary>
    /// Turns to the server at an address and to the account that the player has there. False when no server proves there who it is.
    /// </summary>
    public static async Task<bool> MeetServerAsync(Uri address)
    {
        if (!await Peer.Meet(address))
            return false;
        ApiCrypto.ApiBaseAddress = address;
        PlayerFolder.Enter(address);
        AccountCredentials.Load();
        return true;
    }

    /// <summary>
    /// Names the account that the player last had at an address, for as long as nobody lets him in there. Its key stays where it lies:
    /// only <see cref="MeetServerAsync"/> takes it up.
    /// </summary>
    /// <inheritdoc cref="PlayerFolder.Return"/>
    public static void Recall(Uri? address) =>
        AccountCredentials.SetUid(PlayerFolder.Return(address) ? AccountCredentials.GetProtectedString(nameof(AccountCredentials.Uid)) : "");

    /// <summary>Opens an account and keeps its key; true when that succeeded.</summary>
    public static async Task<bool> RegisterAsync(string playerName, DefineEtc.PLAYER_GENDER gender)
    {
        var request = new RegisterAccountRequest(playerName, (int)gender);
        var response = await Endpoints.RegisterAccountApi.SendAsync(request, null, ApiRequestHandling.ALL);
        if (response.IsError)
            return false;
        AccountCredentials.Uuid = response.Data.authkey;
        AccountCredentials.Save();
        return true;
    }

    /// <summary>Logs the stored account in and sets the clock; true when both succeeded.</summary>
    /// <param name="onError">See <see cref="ApiRequestHandling"/>; asked only about the account.</param>
    public static async Task<bool> LoginAsync(Func<int, bool>? onError = null)
    {
        var request = new LoginBatchRequest(AccountCredentials.Uuid);
        var login = await Endpoints.LoginBatchApi.SendAsync(request, onError, ApiRequestHandling.ALL);
        if (login.IsError)
            return false;
        ApiCrypto.SessionToken = login.Data.session_token;
        AccountCredentials.SetUid(login.Data.player.uid);
        AccountCredentials.Save();
        if (login.Data.bonus.Count > 0)
            LoginBonusData = [.. LoginBonusData.Union(login.Data.bonus)]; // it names one again that the game has heard, if nothing has followed

        var time = await Endpoints.TimeApi.SendAsync(null, null, ApiRequestHandling.ALL);
        if (time.IsError)
            return false;
        ServerClock.Instance.SetTime(time.Data);
        DayOfLogin = new Moment(time.Data.time).Day;
        return true;
    }

    /// <summary>Logs in and fetches all that the game knows of the player; true when everything is there.</summary>
    /// <inheritdoc cref="LoginAsync"/>
    public static async Task<bool> EnterAsync(Func<int, bool>? onError = null)
    {
        if (!await LoginAsync(onError))
            return false;
        var presents = Endpoints.GetPresentApi.SendAsync(new GetPresentRequest(), null, ApiRequestHandling.ALL);
        var player = await PlayerDataStore.SGetPlayerAsync(GetPlayerRequest.CreateAll());
        return !(await presents).IsError && !player.IsError;
    }

    /// <summary>Makes an account that was played elsewhere the one of this device; true when that succeeded.</summary>
    public static async Task<bool> RestoreAsync(string uid, string password, Func<int, bool> onError)
    {
        var response = await Endpoints.RestoreAccountApi.SendAsync(new RestoreAccountRequest(uid, password), onError, ApiRequestHandling.ALL);
        if (response.IsError)
            return false;
        AccountCredentials.Replace(response.Data.uuid, uid.Trim(), password);
        Tutorial.Instance.DialogFlags = Tutorial.DIALOG_FLAG.ALL;
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.NO_TUTORIAL).Save();
        return true;
    }

    /// <summary>Deletes the account. The server goes first: as long as it has not done so, everything stays here.</summary>
    public static async Task DeleteAsync()
    {
        if (AccountCredentials.HasAccount())
            await Endpoints.ResetAccountApi.SendAsync(new ResetAccountRequest(AccountCredentials.Uuid), null, ApiRequestHandling.ALL);
        DeleteAllLocalData();
    }

    /// <summary>Leaves the device as if the game had never been played on this server.</summary>
    public static void DeleteAllLocalData()
    {
        DeleteGameData();
        AccountCredentials.Clear();
        Tutorial.Instance.Reset().Save();
        PlayerDataStore.Instance.Initialize();
        PlayerFolder.Leave();
    }

    /// <summary>The account is gone already: a file that cannot be deleted must not keep the rest.</summary>
    private static void DeleteGameData()
    {
        if (!Directory.Exists(LocalFileManager.GAME_DATA_FULL_PATH))
            return;
        foreach (var file in Directory.GetFiles(LocalFileManager.GAME_DATA_FULL_PATH))
        {
            try
            {
                File.SetAttributes(file, FileAttributes.Normal);
                File.Delete(file);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Errors.Report(nameof(AccountService), error);
            }
        }
    }
}
