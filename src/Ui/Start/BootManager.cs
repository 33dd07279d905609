using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// The first scene: shows what the player should know before playing, while everything that the title needs comes up.
/// </summary>
public sealed partial class BootManager : Component
{
    private Group WarningCanvas = null!;
    private SceneObject WarningRoot = null!;

    /// <summary>Frames in which the caution screen comes and goes.</summary>
    private int FeedTime = 20;

    /// <summary>Frames for which it stays when nobody taps.</summary>
    private int WarningWaitTimer = 90;

    private bool TapSkip;

    /// <summary>The server that the title talks to.</summary>
    public static Uri ServerURL => Ludria.Server ?? throw new InvalidOperationException("No server has answered yet.");

    /// <summary>A tap on the caution screen.</summary>
    public void TapWarning() => TapSkip = true;

    protected override void OnCreated()
    {
        WarningCanvas.Alpha = 0;
        if (Device.LaunchAddress != "")
            onDeepLinkActivated(Device.LaunchAddress);
    }

    protected override void OnFirstFrame() => Start(Boot());

    private IEnumerator Boot()
    {
        Input.AllowsSecondTouch = false;
        ServerClock.CreateInstance();
        yield return Wait.Until(static () => OptionSettingManager.Instance.isFinish);
        ResolutionRule.Apply();

        yield return Wait.Until(static () => Ludria.IsReady || Ludria.Failure != "");
        ApiCrypto.ApiBaseAddress = Ludria.Server;

        TapSkip = false;
        yield return WarningAlpha(from: 0, to: 1);
        for (var frame = 0; frame < WarningWaitTimer && !TapSkip; frame++)
            yield return null;
        yield return WarningAlpha(from: 1, to: 0);
        WarningRoot.IsOn = false;
        ToTitle.GoToTitle();
    }

    /// <summary>Stops where it is when the player taps.</summary>
    private IEnumerator WarningAlpha(float from, float to)
    {
        for (var frame = 1; frame <= FeedTime && !TapSkip; frame++)
        {
            WarningCanvas.Alpha = float.Lerp(from, to, (float)frame / FeedTime);
            yield return null;
        }
        if (!TapSkip)
            WarningCanvas.Alpha = to;
    }
}
