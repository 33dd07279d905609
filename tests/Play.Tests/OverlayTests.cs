using Orvel.Engine;
using Orvel.Game;

namespace Orvel.Play.Tests;

public class OverlayTests
{
    private const string Pictures = "artifacts/gallery";

    [Fact]
    public void Whoever_waits_sees_a_curtain_then_company_and_how_far_a_download_is() => Play(async fades =>
    {
        fades.StartLoading(FadeManager.LoadingType.LongLoading);
        await Run($"shot {Pictures}/curtain.png", "gone よみこみ中", "sleep 1.2", $"shot {Pictures}/loading.png", "wait よみこみ中", "sleep 0.7", $"shot {Pictures}/loading_jump.png");
        fades.EndLoading();
        await Run("gone よみこみ中 1");

        fades.StartDownLoad();
        fades.SetDownLoad_MaxSize(46);
        fades.SetDownLoad_CurrentSize(12.8f, 0.278f);
        await Run("sleep 1", $"shot {Pictures}/download.png", "wait 27.8");
        fades.EndDownLoad();
        await Run("gone ダウンロード中 1");

        fades.ShowErrorActionMessage();
        await Run("sleep 0.5", $"shot {Pictures}/notice.png", "gone notice 2");
    });

    private static void Play(Func<FadeManager, Task> steps) => HeadlessLoop.Run(async () =>
    {
        EngineState.Reset();
        SystemInitializeManager.Init();
        Scenes.Load(DefineScene.CONST_TITLE);
        await Delay.NextFrame();
        await steps(FadeManager.Instance);
        return true;
    });

    private static Task Run(params string[] steps) => ScriptRunner.Read(steps, TextWriter.Null).Run();
}
