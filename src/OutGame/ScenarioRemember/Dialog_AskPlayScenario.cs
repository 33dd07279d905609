/*
 * Puts a scene's title into the question; Menu_ScenarioRemember waits for the answer and starts
 * the scene if the player agrees.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Plays a story once more.</summary>
[Screen(DefineOutGameUI.DIALOG_ASK_PLAY_SCENARIO)]
public sealed class Dialog_AskPlayScenario : Dialog_Question
{
    private Label messageText = null!;

    public void SetData(string title) => messageText.Text = DefineTexts.ASK_PLAY_SCENARIO(title);
}
