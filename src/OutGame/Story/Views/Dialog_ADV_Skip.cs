using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Asks whether the player wants to leave the story. It lies in the story's own scene and is only shown and hidden.</summary>
public sealed class Dialog_ADV_Skip : Dialogbase
{
    private SceneObject _backScreen = null!;
    private Action<bool>? _callback;
    private bool _isSkipped;

    /// <param name="callback">Told whether to leave, when the dialog has gone.</param>
    public void Open(Action<bool> callback)
    {
        (_callback, _isSkipped) = (callback, false);
        _backScreen.IsOn = Object.IsOn = true;
        Init();
        Show();
    }

    public override void BackKey() => Hide();

    public override void HideEvent()
    {
        _backScreen.IsOn = Object.IsOn = false;
        _callback?.Invoke(_isSkipped);
    }

    private void OnClickSkip()
    {
        _isSkipped = true;
        Hide();
    }

    private void OnClickCancel() => Hide();
}
