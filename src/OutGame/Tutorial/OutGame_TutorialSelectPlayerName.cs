using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Gender = Orvel.Game.DefineEtc.PLAYER_GENDER;

namespace Orvel.OutGame;

/// <summary>The chosen hero gets a name, and the story goes on.</summary>
[Screen(DefineOutGameUI.TUTORIAL_SELECTPLAYERNAME)]
public sealed class OutGame_TutorialSelectPlayerName : Menubase
{
    /// <summary>The boy, the girl.</summary>
    private SceneObject[] Models = [];
    private TextField playerNameInputField = null!;
    private Button applyButton = null!;

    private Gender gender;
    private string playerName = "";
    private Action? SelectCharaAction;

    private string Proposal => DefineTutorialQuotes.CHARACTER_NAME[(int)(gender == Gender.MALE ? DefineTutorialQuotes.CharaName.Torni : DefineTutorialQuotes.CharaName.Tore)];

    /// <param name="applied">Called when the name has been chosen.</param>
    public void SetData(Gender chosen, Action applied)
    {
        (gender, SelectCharaAction) = (chosen, applied);
        (Models[0].IsOn, Models[1].IsOn) = (chosen == Gender.MALE, chosen == Gender.FEMALE);
        ShowName(Proposal);
    }

    /// <summary>An emptied field gets back what stood there before; a name of blanks is none.</summary>
    private void EndEdit(string name) => ShowName(name == "" ? playerName : name.Trim() is not "" and var written ? written : Proposal);

    private void ShowName(string name) => playerNameInputField.SetSilently(playerName = name);

    private void OnClickApply()
    {
        playerNameInputField.Release();
        applyButton.IsInteractable = false;
        SelectCharaAction?.Invoke();
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.SCENARIO_2ND);
        Tutorial.SetPlayerNameAndGender(playerName, gender);
        Start(GoOn());
    }

    private static IEnumerator GoOn()
    {
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        yield return Wait.While(static () => FadeManager.Instance.IsFadeIn_Loading);
        OutGameTutorialManager.ToSecondStory();
    }
}
