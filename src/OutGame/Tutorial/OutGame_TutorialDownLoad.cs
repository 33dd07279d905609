using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// Shows the opening film. A tap leads to its last picture, which then waits for another one; while a download runs, its gauge stands
/// there in the place of the words that ask for that tap.
/// </summary>
public sealed class OutGame_TutorialDownLoad : Component
{
    private ClipPlayer _film = null!;
    private SceneObject TapObject = null!;
    private SceneObject LoadingObjectBase = null!;
    private Image LoadingProgressGauge = null!;
    private Label LoadingProgressPercentObj = null!;
    private Label LoadingProgressAmount = null!;
    private Label LoadingProgressMax = null!;

    private bool _isTapped;

    /// <summary>What comes meanwhile. None for whoever sees the film again.</summary>
    public ContentDownload? Download { get; set; }

    /// <summary>The player wants to go on, or a download has failed and the film must not keep him from reading so.</summary>
    public bool IsLeft => _isTapped || Download is { HasFailed: true };

    /// <summary>Does what a tap does at the end. Whoever sees the film again needn't wait for that.</summary>
    public void BackKey() => _isTapped |= Download == null || TapObject.IsOn;

    protected override void OnFrame()
    {
        LoadingObjectBase.IsOn = Download is { IsUnderWay: true };
        TapObject.IsOn = !_film.IsPlaying && !LoadingObjectBase.IsOn;
        if (LoadingObjectBase.IsOn)
            ShowProgress(ByteConvert.Byte2ShownMB(Download!.Size), Download.Progress);
    }

    private void ShowProgress(double size, double share)
    {
        LoadingProgressGauge.FillAmount = (float)share;
        LoadingProgressPercentObj.Text = $"{share * 100:F1}%";
        (LoadingProgressAmount.Text, LoadingProgressMax.Text) = ($"{size * share:F1}", $"{size:N1}");
    }

    private void OnTapDecide() => _isTapped = true;
}
