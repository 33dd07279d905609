/*
 * Asks the question while counting down from 10 in real seconds, then gives the same answer as the
 * apply button. ShowedEvent starts the count; the result is left in IsAborted, which stays false
 * when the player goes back.
 */
using System.Collections;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether the search for an opponent is to end. It ends too when nobody answers.</summary>
[Screen(DefineOutGameUI.DIALOG_ABORT_MATCHING_CONFIRM)]
public sealed class Dialog_AbortMatchingConfirm : Dialogbase
{
    private const int DEFAULT_LIMIT_TIME = 10;

    private readonly Label text = null!;
    private readonly SceneObject _question = null!, abortMatchingText = null!;
    private bool timeOver;

    public bool IsAborted { get; private set; }

    public override void ShowedEvent()
    {
        base.ShowedEvent();
        Start(CountDown());
    }

    public override void BackKey()
    {
        // Once time is up the abort is settled, and going back can no longer close the dialog
        // without it.
        if (!timeOver)
            Hide();
    }

    public void OnClickApply()
    {
        IsAborted = true;
        Hide();
    }

    private IEnumerator CountDown()
    {
        for (var left = DEFAULT_LIMIT_TIME; left > 0; left--)
        {
            text.Text = $"{left}";
            yield return Wait.RealSeconds(1);
        }
        (timeOver, _question.IsOn, abortMatchingText.IsOn) = (true, false, true);
        SetInteractable(false);
        // Leaves the notice readable for a second before the dialog closes.
        yield return Wait.RealSeconds(1);
        OnClickApply();
    }
}
