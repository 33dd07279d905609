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

    /// <summary>Another server may have other content. False when the player does without it, or has no room for it.</summary>
    private async Task<bool> DownloadContent()
    {
        var plan = await DownLoadSystems.Instance.AbsolutelyNecessaryDownloadInfoAsync([.. PlayerDataStore.DataStore.Charas.Values], EndToken);
        (titleMenuController.assetDlSize, titleMenuController.soundDlSize) = ((plan.AssetSize, 0), (plan.SoundSize, 0));
        if (plan.DownloadSize == 0)
            return true;
        if (!await titleMenuController.HasRoom(plan.DownloadSize))
            return false;
        switch (await titleMenuController.AskDownloadDialog(plan.DownloadSize))
        {
            case Dialog_AskDownloadData.DownloadType.Apply:
                using (var view = new FadeDownloadScope(ByteConvert.Byte2MB(plan.DownloadSize)))
                    await DownLoadSystems.Instance.SelectAssetsDownloadAsync(plan, view.UpdateDlSizeAtProgress, EndToken);
                return true;
            case Dialog_AskDownloadData.DownloadType.All:
                return await DownloadEverything();
            default:
                return false;
        }
    }

    private async Task<bool> DownloadEverything()
    {
        var plan = await BatchDownloadSystem.GetAllDownloadSizeAndListAsync(EndToken);
        titleMenuController.assetDlSize = titleMenuController.assetDlSize with { All = plan.AssetSize };
        titleMenuController.soundDlSize = titleMenuController.soundDlSize with { All = plan.SoundSize };
        if (!await titleMenuController.HasRoom(plan.DownloadSize) || !await titleMenuController.AskAllDownLoadDialog(plan.DownloadSize))
            return false;
        using var view = new FadeDownloadScope(ByteConvert.Byte2MB(plan.DownloadSize));
        await BatchDownloadSystem.DownloadAllAsync(plan, view.UpdateDlSizeAtProgress, EndToken);
        return true;
    }
}
