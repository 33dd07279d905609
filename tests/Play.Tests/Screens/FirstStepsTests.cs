using Orvel.Engine;
using Orvel.Game;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.Play.Tests.Screens;

/// <summary>A newcomer's first steps outside the battle.</summary>
public class FirstStepsTests
{
    [Fact]
    public void A_film_that_cannot_be_shown_counts_as_seen() => ScreenHere.Play(static _ => { }, static async _ =>
    {
        Resources.Texts.Add("Movie/TutorialDownloadPrefab.prefab", "film.prefab", "nonsense");
        Tutorial.Instance.SetStep(Step.LOGIN_BONUS).Save();
        Scenes.Load(DefineScene.CONST_OUTGANE);
        await GameHere.Run("tap Button_decide", "wait OutGame_TutorialNavi 30");
        Assert.Equal(Step.SCENE_HOME, Tutorial.Instance.Progress.Step);
        Resources.Overlays = [];
    }, expectsErrors: true);
}
