using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;
using Bonus = Orvel.Messages.LoginBonusItem;

namespace Orvel.OutGame;

public sealed partial class TitleBoot
{
    /// <summary>The login bonuses that the login bonus screen has yet to show.</summary>
    public static IReadOnlyList<Bonus> LoginBonusData
    {
        get => AccountService.LoginBonusData;
        set => AccountService.LoginBonusData = value;
    }

    /// <summary>The tap on the title.</summary>
    public void Login()
    {
        if (titleMenuController.IsDisableTitleProcess)
            return;
        titleMenuController.LoginProcess = true;
        AudioManager.Instance.Play(DefineAudio.GetSEFileName(DefineAudio.SE_ID.Se_cmn_tap_title));
        OrTellAndRestart(LoginProcess).Forget(this);
    }

    /// <summary>Fetches what the game is made of, logs in, and leaves for the screens. A new player gets an account there.</summary>
    private async Task LoginProcess()
    {
        titleMenuController.AddHistory("Login Start");
        if (AccountCredentials.MayHaveLostAccount && !await titleMenuController.AskNewAccount())
        {
            titleMenuController.LoginProcess = false;
            return;
        }
        Tutorial.Instance.Load();
        PlayerHero.TakeTheStage();
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        using var awake = new NeverSleepScope();
        await LoadMasters();
        if ((!AccountCredentials.HasAccount() || await Enter()) && await DownloadContent())
        {
            await DownLoadSystems.Instance.SetScenarioAsset(EndToken);
            OutGameBoot.TRANSITION_PARAM = null;
            Start(ToOutGame.GoToOutGameWithFade());
            return;
        }
        titleMenuController.AddHistory("Login Failed");
        titleMenuController.LoginProcess = false;
        TitleMenuController.LiftCurtain();
    }

    private async Task<bool> Enter()
    {
        var isForgotten = false;
        if (await AccountService.EnterAsync(code => !(isForgotten = code == AppErrorCode_DEF.INVALID_UUID)))
            return true;
        if (isForgotten && await titleMenuController.AskForgottenAccount())
        {
            AccountService.DeleteAllLocalData();
            ToReboot.GoToReBoot();
        }
        return false;
    }

    private async Task LoadMasters()
    {
        var response = await Endpoints.MastersApi.SendAsync(null, null, ApiRequestHandling.ALL);
        var masters = MasterDataStore.Instance;
        masters.SetUp(response.Data!.list);
        titleMenuController.AddHistory("Master SetUp");
        if (DiskUtils.CheckBusySpace() < masters.GetDownloadSize())
            await titleMenuController.NotAvailableStorageDialog();
        await masters.DownLoad();
        titleMenuController.AddHistory("Master DownLoad");
        await masters.LoadAsync();
        titleMenuController.AddHistory("Master Read");
        await AssetBundleManager.Instance.LoadAssetBundleJson(EndToken);
    }

    /// <summary>
    /// Another server may have other content. False when the player does without it, or has no room for it. A new player is asked later:
    /// his comes while the opening film runs.
    /// </summary>
    private async Task<bool> DownloadContent()
    {
        if (OutGameTutorialManager.DownloadsDuringFilm)
            return true;
        var download = titleMenuController.Download = new ContentDownload();
        if (!await download.Agree(EndToken))
            return false;
        if (download.Size == 0)
            return true;
        using var view = new FadeDownloadScope(download.Size);
        await download.Run(EndToken, view.UpdateDlSizeAtProgress);
        return true;
    }
}
