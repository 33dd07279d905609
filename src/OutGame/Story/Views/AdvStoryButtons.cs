/*
 * Sets the buttons above a story anew each frame from the state of the engine, and passes taps and
 * the back key on to the log, the skip dialog or the engine. The log and the skip dialog share
 * engine.IsHalted: whichever opens first holds the story still, and the other refuses to open
 * until it is released.
 */
using Orvel.Engine;

namespace Orvel.OutGame;

/// <summary>The buttons above a story: its log, pages that turn by themselves, and the way out.</summary>
public sealed class AdvStoryButtons : Component
{
    private StoryEngine engine = null!;
    private StoryLog _log = null!;
    private Dialog_ADV_Skip? dialog_ADV_Skip;

    private Button logButton = null!;
    private Button autoButton = null!;
    private Button skipButton = null!;
    private SceneObject logButtonOff = null!;
    private SceneObject autoButton_gray = null!;
    private SceneObject skipButton_gray = null!;
    private SceneObject _running = null!;

    /// <summary>Closes what is open, and else asks whether to leave.</summary>
    public void BackKey()
    {
        if (_log.Object.IsOn)
            _log.Close();
        else if (dialog_ADV_Skip is { Object.IsOn: true } dialog)
            dialog.BackKey();
        else if (skipButton.IsInteractable)
            OnClickSkip();
    }

    protected override void OnFrame()
    {
        var isChoosing = engine.Choices is { IsAsking: true };
        skipButton.IsInteractable = autoButton.IsInteractable = !isChoosing;
        skipButton_gray.IsOn = autoButton_gray.IsOn = isChoosing;
        // An empty log can't be opened. While a choice is asked it still can, except when
        // IS_TUTOREAL is set.
        logButton.IsInteractable = engine.Backlog.Count > 0 && !(isChoosing && AdvCustomAssetBundleLoad.IS_TUTOREAL);
        logButtonOff.IsOn = !logButton.IsInteractable;
        _running.IsOn = engine.IsAuto;
    }

    private void OnClickAuto() => engine.IsAuto = !engine.IsAuto;

    private void OnClickLog() => _log.Open();

    private void OnClickSkip()
    {
        if (dialog_ADV_Skip is not { } dialog || engine.IsHalted)
            return;
        engine.IsHalted = true;
        dialog.Open(isSkipped =>
        {
            // Runs on either answer, once the dialog has gone, so cancelling lets the story go on.
            // The halt is lifted before EndScenario.
            engine.IsHalted = false;
            if (isSkipped)
                engine.EndScenario();
        });
    }
}
