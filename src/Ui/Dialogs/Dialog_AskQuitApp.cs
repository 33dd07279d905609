using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Asks whether to leave the game.</summary>
public class Dialog_AskQuitApp : Dialogbase
{
    /// <summary>Hears when the player stays.</summary>
    public Action<bool>? callback { get; set; }

    public void GameQuitExect() => Device.Quit();

    public override void BackKey() => Hide();

    public override void HideEvent()
    {
        callback?.Invoke(false);
        base.HideEvent();
    }
}
