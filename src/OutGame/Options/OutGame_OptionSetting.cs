/*
 * Lets the player change the options, which live in the shared save data of OptionSettingManager.
 * Init fills the controls from that data and then listens to them; each change is copied back and
 * applied to the sound at once, but written only when Save runs. Flick distance and picture
 * quality have dialogs of their own. Downloading everything goes through a size check, a question
 * and then the download itself.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.OptionSettingManager;

namespace Orvel.OutGame;

/// <summary>Sound, picture quality, how far a finger moves a block, and all data at once. Volumes are heard while they change.</summary>
[Screen(DefineOutGameUI.OPTION_SETTING, IsCurtained = true)]
public sealed class OutGame_OptionSetting : Menubase
{
    private ExtendsSlider bgmVolumeSlider = null!;
    private ExtendToggle bgmUnmuteToggle = null!;
    private ExtendsSlider seVolumeSlider = null!;
    private ExtendToggle seUnmuteToggle = null!;
    private ExtendsSlider voiceVolumeSlider = null!;
    private ExtendToggle voiceUnmuteToggle = null!;
    private ExtendsButton[] imageQualityButtons = [];
    private ExtendsButton allDownloadButton = null!;
    private SceneObject allDownloadNotExecutedText = null!;
    private SceneObject allDownloadExecutedText = null!;

    private static SaveData Options => OptionSettingManager.Instance.saveData;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    public override void Init()
    {
        // Save is handed over as the routine for moving away through header or footer, so changes
        // made here reach storage then.
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData
        {
            m_DisplayOffHeaderStatus = true,
            m_BackGroundData = InitMenuData.PaleBackground,
            m_FooterHeaderMoveRoutine = Save,
        });
        // The controls are filled before the handlers are attached. Otherwise filling one could
        // run TakeVolumes, which would copy controls not yet filled over the saved options.
        ShowOptions();
        foreach (var slider in new[] { bgmVolumeSlider, seVolumeSlider, voiceVolumeSlider })
            slider.Changed.Add(_ => TakeVolumes());
        foreach (var toggle in new[] { bgmUnmuteToggle, seUnmuteToggle, voiceUnmuteToggle })
            toggle.Changed.Add(_ => TakeVolumes());
        MenuController.Instance.EndLoading(this);
    }

    public void ToFlickDistanceDialog() => Screens.CreateDialog<Dialog_FlickDistanceAdjust>();

    public void OnQuality(int quality) => Screens.CreateDialog<Dialog_SetResolution>(dialog => dialog.SetData((ImageQuality)quality));

    public async Task OnClickAllDownload()
    {
        try
        {
            // Only the three download failures are caught and told to the player, without a retry.
            // Anything else, such as a cancellation, passes on to the caller.
            await DownloadAll();
        }
        catch (Exception error) when (error is AudioDownloadFailedException or AssetDownloadFailedException or SoundDownloadException)
        {
            Log.Warning(error.Message);
            var (title, message) = DefineTexts.UnexplainedError;
            await DefineNetwork.ExecErrorDialog(0, title, message, isRetry: false, DefineNetwork.DialogType.Common);
        }
    }

    private static IEnumerator Save()
    {
        // Turns the save task into a routine that waits a frame at a time until the task has
        // completed.
        var saving = OptionSettingManager.Instance.Save();
        while (!saving.IsCompleted)
            yield return null;
    }

    private void ShowOptions()
    {
        (bgmVolumeSlider.Share, seVolumeSlider.Share, voiceVolumeSlider.Share) = (Options.bgmVolume, Options.seVolume, Options.voiceVolume);
        bgmUnmuteToggle.ChooseSilently(Options.isBgmUnmute);
        seUnmuteToggle.ChooseSilently(Options.isSeUnmute);
        voiceUnmuteToggle.ChooseSilently(Options.isVoiceUnmute);
        // A button's place in the array is its ImageQuality value. The quality in use cannot be
        // pressed, so the dialog opens only for a different one.
        for (var quality = 0; quality < imageQualityButtons.Length; quality++)
            imageQualityButtons[quality].IsInteractable = quality != (int)Options.imageQuality;
        SetAllDownloadView();
    }

    /// <summary>
    /// Any single change copies all six values, so every control must already hold its right value.
    /// </summary>
    private void TakeVolumes()
    {
        (Options.bgmVolume, Options.seVolume, Options.voiceVolume) = (bgmVolumeSlider.Share, seVolumeSlider.Share, voiceVolumeSlider.Share);
        (Options.isBgmUnmute, Options.isSeUnmute, Options.isVoiceUnmute) = (bgmUnmuteToggle.IsChosen, seUnmuteToggle.IsChosen, voiceUnmuteToggle.IsChosen);
        AudioManager.ApplyVolumes(Options);
    }

    private async Task DownloadAll()
    {
        // EndToken is passed to both the size query and the download, so both can be cancelled
        // through it.
        var plan = await BatchDownloadSystem.GetAllDownloadSizeAndListAsync(EndToken);
        var size = plan.DownloadSize;
        if (!DownLoadSystems.CheckDiskFreeSpaceNonDialog(size))
        {
            await Screens.ShowDialog<Dialog_HaveNotEmptyDriveError>(dialog => dialog.SetDataSize(size - DiskUtils.CheckBusySpace()));
            return;
        }
        // A dialog that returns nothing counts as a refusal, just like one that was not agreed to.
        if (await Screens.ShowDialog<Dialog_AllDownload>(dialog => dialog.SetData(size)) is not { IsAgreed: true })
            return;
        // The scope's block ends before the view is updated, so its progress display is disposed
        // of first, and also when the download throws.
        using (var view = new FadeDownloadScope(size))
            await BatchDownloadSystem.DownloadAllAsync(plan, view.UpdateDlSizeAtProgress, EndToken);
        SetAllDownloadView();
    }

    private void SetAllDownloadView()
    {
        // Read anew each time, so the same method serves both opening the screen and finishing a
        // download.
        var isDone = BatchDownloadSystem.IsDone;
        (allDownloadButton.IsInteractable, allDownloadNotExecutedText.IsOn, allDownloadExecutedText.IsOn) = (!isDone, !isDone, isDone);
    }
}
