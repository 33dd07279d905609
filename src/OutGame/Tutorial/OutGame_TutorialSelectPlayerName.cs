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
    private Action? SelectCharaAction;

    private string Proposal => DefineTutorialQuotes.CHARACTER_NAME[(int)(gender == Gender.MALE ? DefineTutorialQuotes.CharaName.Torni : DefineTutorialQuotes.CharaName.Tore)];

    /// <param name="applied">Called when the name has been chosen.</param>
    public void SetData(Gender chosen, Action applied)
    {
        (gender, SelectCharaAction) = (chosen, applied);
        (Models[0].IsOn, Models[1].IsOn) = (chosen == Gender.MALE, chosen == Gender.FEMALE);
        playerNameInputField.SetSilently(Proposal);
    }

    /// <summary>A name of blanks is none.</summary>
    private void EndEdit(string name)
    {
        if (string.IsNullOrWhiteSpace(name))
            playerNameInputField.SetSilently(Proposal);
    }

    private void OnClickApply()
    {
        playerNameInputField.Release();
        EndEdit(playerNameInputField.Text);
        applyButton.IsInteractable = false;
        SelectCharaAction?.Invoke();
        Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.SCENARIO_2ND);
        Tutorial.SetPlayerNameAndGender(playerNameInputField.Text.Trim(), gender);
        Start(GoOn());
    }

    private static IEnumerator GoOn()
    {
        FadeManager.Instance.StartLoading(FadeManager.LoadingType.LongLoading);
        yield return Wait.While(static () => FadeManager.Instance.IsFadeIn_Loading);
        OutGameTutorialManager.ToSecondStory();
    }
}
