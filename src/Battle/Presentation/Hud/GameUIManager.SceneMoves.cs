using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>The ways out of a battle, each behind the loading view.</summary>
public partial class GameUIManager
{
    private bool _isLeaving, _isRefused;

    /// <summary>The player wants to play the quest once more.</summary>
    public bool isGoToIngameOutToRetry { get; set; }

    /// <summary>The player leaves the result.</summary>
    public void CallResultEnd()
    {
        if (isGoToIngameOutToRetry)
            Start(RetrySceneMoveFadeOutWait(byResult: true));
        else
            LeaveBattle();
    }

    /// <summary>The same battle from its beginning.</summary>
    public void RetrySceneFadeOutStart() => Start(RetrySceneMoveFadeOutWait(byResult: false));

    /// <summary>Back to the screens, once.</summary>
    public void LeaveBattle()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        Start(ToOutSceneMoveFadeOutWait());
    }

    /// <summary>The player has enough of the battle, and of the game.</summary>
    public virtual void LeaveForTitle() => Start(ToTitle.GoToTitleWithFade());

    /// <summary>A battle of the tutorial is won: its next step begins.</summary>
    public void ToTutorialOutScene(Tutorial.PROGRESS_STEP step)
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        var isFirst = step == Tutorial.PROGRESS_STEP.BATTLE_1ST;
        _ = new KpiTutorialEvent(isFirst ? 1 : 2);
        Tutorial.Instance.SetStep(isFirst ? Tutorial.PROGRESS_STEP.SCENARIO_3RD : Tutorial.PROGRESS_STEP.SCENARIO_4TH).Save();
        Start(ToTutorialASync());
    }

    /// <summary>Tells why the battle cannot be played, and leads back to the title.</summary>
    public void OpenLoadErrorDialog(string reason) => DefineNetwork.ExecErrorDialog(
        0, DefineTexts.LOAD_ERROR_TITLE_FOR_ASSET, DefineTexts.LOAD_ERROR_MESSAGE_FOR_ASSET(reason), isRetry: false, DefineNetwork.DialogType.WithoutErrorCode).Forget(this);

    protected virtual void GoToOutGame() =>
        new ToOutGame { transitionParam = new() { Above = ScreenAfterDefeat, IsRefused = _isRefused } }
            .GoToOutGame_Solo(Settings.questID, isWinUIView && !_isGameOver, Settings.isFirstCleared, Settings.conversionItem);

    /// <param name="byResult">The quest is played anew, with what it costs; else the battle goes on with the quest that was begun.</param>
    private IEnumerator RetrySceneMoveFadeOutWait(bool byResult)
    {
        var again = new ToInGame(Settings with { isAutoModeInitSetting = byResult && battleMain.isAutoMode });
        if (byResult)
        {
            var begun = again.Prepare();
            yield return begun;
            if (!begun.Result)
            {
                _isRefused = true;
                LeaveBattle();
                yield break;
            }
        }
        yield return again.GoInGameForceWithFade(DefineScene.CONST_INGAME_MAIN);
    }

    /// <summary>Tells a story over the battle and keeps the loading view for what follows. One that cannot be told is left out.</summary>
    private IEnumerator TellStory(int story)
    {
        var scene = Resources.Load<Prefab>(DefineScene.PrefabOf(DefineScene.CONST_ADVENTURE));
        while (!scene.IsCompleted)
            yield return null;
        if (!scene.IsCompletedSuccessfully)
        {
            Log.Warning($"The story {story} is left out: {scene.Exception?.InnerException?.Message}");
            yield break;
        }
        battleMain.LineManagerObj.UnvisibleLine(false);
        battleMain.fieldStatusManagerObj.ClearedReset();
        battleMain.EnemyAllUnvisible();
        battleMain.SetCanvasGraphicRaycasterEnabled(false);
        var isTold = false;
        yield return ToAdventure.GoToAdventureAdditive(story, () => isTold = true);
        while (!isTold)
            yield return null;
        Scenes.Unload(DefineScene.CONST_ADVENTURE);
        battleMain.SetCanvasGraphicRaycasterEnabled(true);
    }

    private static IEnumerator ToTutorialASync()
    {
        yield return SceneChange.CoverScreen();
        yield return OutGameTutorialManager.StartManagementIfNeededAsync(null);
    }

    private IEnumerator ToOutSceneMoveFadeOutWait()
    {
        FadeManager.InstanceOrNone?.StartLoading(FadeManager.LoadingType.LongLoading);
        while (FadeManager.InstanceOrNone is { IsFadeIn_Loading: true })
            yield return null;
        GoToOutGame();
    }
}
