using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Parameter = Orvel.Game.SettingParameter.FromOutGameParamator;

namespace Orvel.InGame;

/// <summary>The ways out of a battle, each behind the loading view.</summary>
public partial class GameUIManager
{
    private bool _isLeaving;

    /// <summary>Back to the screens, once.</summary>
    public void LeaveBattle()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        Start(ToOutSceneMoveFadeOutWait());
    }

    /// <summary>Tells why the battle cannot be played, and leads back to the title.</summary>
    public void OpenLoadErrorDialog(string reason) =>
        DefineNetwork.ExecErrorDialog(0, "エラー", DefineTexts.LOAD_ERROR_MESSAGE_FOR_ASSET(reason), isRetry: false, DefineNetwork.DialogType.WithoutErrorCode).Forget(this);

    protected virtual void GoToOutGame() =>
        new ToOutGame().GoToOutGame_Solo(Parameter.questID, isWinUIView && !_isGameOver, Parameter.isFirstCleared, Parameter.conversionItem);

    private IEnumerator ToOutSceneMoveFadeOutWait()
    {
        FadeManager.InstanceOrNone?.StartLoading(FadeManager.LoadingType.LongLoading);
        while (FadeManager.InstanceOrNone is { IsFadeIn_Loading: true })
            yield return null;
        GoToOutGame();
    }
}
