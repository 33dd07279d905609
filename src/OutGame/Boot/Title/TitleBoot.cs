using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Finds out on the title where the server is and whether it lets the player in; then a tap begins the game.</summary>
public sealed partial class TitleBoot : Component
{
    private const int TITLE_CALL_CHARA_ID = 11900100;
    private const int TITLE_CALL_VOICE_ID = DefineAudio.VOICE_ID_TITLECALLUNIT;

    /// <summary>So often one server may send the game on to another.</summary>
    private const int MostMoves = 3;

    private Label versionText = null!;
    private Label playerIDText = null!;
    private SceneObject TouchScreenObject = null!;
    private TitleMenuController titleMenuController = null!;

    /// <summary>From this moment on, in Unix seconds, the game can no longer be played.</summary>
    private long _serverStopTimeSeconds = 4_102_444_799;

    protected override void OnFirstFrame()
    {
        MenuController.Instance.Init_BackScreen();
        OrTellAndRestart(Init).Forget(this);
    }

    protected override void OnFrame() => TouchScreenObject.IsOn = !titleMenuController.IsDisableTitleProcess;

    /// <summary>The tap on the title is only awaited when all of this has gone well.</summary>
    private async Task Init()
    {
        titleMenuController.AddHistory("Init Start");
        UpdateUserInfo();
        AudioManager.Instance.PlayBGM(DefineAudio.BGM_ID.OUT_MAINTHEME);
        await Delay.Until(static () => MenuController.Instance.IsEndInit, EndToken);
        await Ludria.FindAgain();
        NameAccountAt(ApiCrypto.ApiBaseAddress);
        if (Ludria.Failure != "")
            await titleMenuController.OpenServerFailureDialog(Ludria.Failure);
        if (Ludria.Remark != "")
            await titleMenuController.TellRemark();
        if (_serverStopTimeSeconds < Clock.Wall.GetUtcNow().ToUnixTimeSeconds())
            await titleMenuController.OpenServiceCompleteStopDialog();
        var entry = await LoadServerInfo();
        if (entry.IsError)
            await titleMenuController.OpenServerResponseErrorDialog(entry.Error);
        await CheckService();

        AudioManager.Instance.PlayVoice(TITLE_CALL_CHARA_ID, TITLE_CALL_VOICE_ID);
        titleMenuController.AddHistory("Title call");
        await titleMenuController.ServiceTerm();
        titleMenuController.InitWait = false;
        titleMenuController.AddHistory("Init End");
    }

    /// <summary>No key of an account leaves before the server has proved who it is. One that is too old for this game may name another.</summary>
    private async Task<ApiResponse<EntrypointResult>> LoadServerInfo()
    {
        var server = ApiCrypto.ApiBaseAddress!;
        for (var moves = 0; ; moves++)
        {
            if (!await AccountService.MeetServerAsync(server))
                await titleMenuController.OpenNoServerDialog(server);
            UpdateUserInfo();
            var response = await Endpoints.EntrypointApi.SendAsync(new EntrypointRequest(AccountCredentials.Uuid));
            if (response.StatusCode == 0 && !PlayerFolder.IsAtHome)
                await titleMenuController.OpenNoServerDialog(server);
            if (!response.IsError)
                ApiCrypto.Use(response.Data);
            if (response is not { ErrorCode: AppErrorCode_DEF.NEW_APP_VERSION, Error.additonal_message: { Length: > 0 } address } || moves == MostMoves)
                return response;
            EndToken.ThrowIfCancellationRequested();
            NameAccountAt(server = new Uri(address));
        }
    }

    private async Task CheckService()
    {
        var response = await Endpoints.CloseAppApi.SendAsync(new CloseAppRequest(AccountCredentials.Uuid), null, ApiRequestHandling.ALL);
        if (response.Data is { status_code: 1 or 2 } stopped)
            await titleMenuController.OpenServiceStopDialog(stopped, existAccount: stopped.status_code == 1);
        else if (response.Data is { status_code: 3 })
            await titleMenuController.OpenServiceCompleteStopDialog();
    }

    /// <summary>Whoever is let in nowhere may have to tell somebody who he is.</summary>
    private void NameAccountAt(Uri? server)
    {
        AccountService.Recall(server);
        UpdateUserInfo();
    }

    private void UpdateUserInfo()
    {
        versionText.Text = $"Ver : {ApiCrypto.GetAppVersion()}";
        playerIDText.Text = $"ID : {AccountCredentials.Uid}";
    }

    /// <summary>Whatever goes wrong here is told, and then the title begins anew.</summary>
    private async Task OrTellAndRestart(Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Errors.Report(nameof(TitleBoot), error);
            await TitleMenuController.Tell(error);
        }
    }
}
