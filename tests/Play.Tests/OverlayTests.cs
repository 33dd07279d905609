/*
 * Raises the overlays of FadeManager by hand on the boot scene and takes a picture of each stage:
 * curtain, loading, download and notice. Loading and download are each ended and waited away
 * before the next overlay starts, so the order of the steps matters.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests;

public class OverlayTests
{
    private const string Pictures = "artifacts/gallery";

    [Fact]
    public void Whoever_waits_sees_a_curtain_then_company_and_how_far_a_download_is() => GameHere.Play(DefineScene.CONST_BOOT, static async () =>
    {
        var fades = FadeManager.Instance;
        fades.StartLoading(FadeManager.LoadingType.LongLoading);
        await GameHere.Run("sleep 0.1");
        Picture.Take($"{Pictures}/curtain.png");
        await GameHere.Run("gone よみこみ中", "sleep 1.2");
        Picture.Take($"{Pictures}/loading.png");
        await GameHere.Run("wait よみこみ中", "sleep 0.7");
        Picture.Take($"{Pictures}/loading_jump.png");
        fades.EndLoading();
        await GameHere.Run("gone よみこみ中 1");

        fades.StartDownLoad();
        fades.SetDownLoad_MaxSize(46);
        // 12.8 of 46 is about 0.278, so the script waits for 27.8 on the screen.
        fades.SetDownLoad_CurrentSize(12.8f, 0.278f);
        await GameHere.Run("sleep 1", $"shot {Pictures}/download.png", "wait 27.8");
        fades.EndDownLoad();
        await GameHere.Run("gone ダウンロード中 1");

        fades.ForgetScene(); // as on every return to the title
        await GameHere.Run("sleep 0.1");
        fades.ShowErrorActionMessage();
        await GameHere.Run("wait いまは もどれません", "sleep 0.5", $"shot {Pictures}/notice.png", "gone notice 2");
    });
}
