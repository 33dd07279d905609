/*
 * Queues the fever conditions that were met and plays a cut-in for each in turn. Enqueue starts
 * ShowAll only while the object is off, so a running loop takes later entries along. The loop
 * waits while IsHeld is set, and switches the object off when nothing is left.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>Tells which condition of the fever is met, and who has done most for it; one after the other.</summary>
public sealed class CoopFeverConditionNotificationView : Component
{
    private readonly ClipPlayer uiAnimation = null!;
    private readonly Label feverConditionLabel = null!, mvpNameLabel = null!, mvpScoreLabel = null!;
    private readonly Queue<(_SD_CoopBattleFeverGaugeConditionMaster Condition, string Name, int Score)> _queue = [];

    /// <summary>Something else is to be seen; the next one waits.</summary>
    public bool IsHeld { get; set; }

    public void Enqueue(_SD_CoopBattleFeverGaugeConditionMaster condition, string name, int score)
    {
        _queue.Enqueue((condition, name, score));
        if (!Object.IsOn)
            ShowAll().Forget(this);
    }

    public void Clear() => _queue.Clear();

    private async Task ShowAll()
    {
        Object.IsOn = true;
        while (_queue.Count > 0)
        {
            uiAnimation.Show("UI_Fever_RequirementsComplete_Cutin", 0);
            await Delay.Until(() => !IsHeld, EndToken);
            // Clear may have emptied the queue during the wait, as when a fever is called; the
            // loop then ends without a cut-in.
            if (!_queue.TryDequeue(out var next))
                break;
            feverConditionLabel.Text = next.Condition.description;
            mvpNameLabel.Text = next.Name.AsPlain();
            // The condition's text is a format string, in which {0} becomes the score.
            mvpScoreLabel.Text = string.Format(CultureInfo.InvariantCulture, next.Condition.contribution_description, next.Score);
            uiAnimation.Play("UI_Fever_RequirementsComplete_Cutin");
            await uiAnimation.WaitForEnd();
        }
        Object.IsOn = false;
    }
}
