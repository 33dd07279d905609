namespace Orvel.Game;

/// <summary>Something could not be loaded: the player chooses whether to try again. There is no other way out.</summary>
public class DialogErrorToRetry : Dialogbase
{
    /// <summary>True to try again.</summary>
    public Action<bool>? callback { get; set; }

    public void OnClickRetry() => Answer(true);

    public void OnClickCancel() => Answer(false);

    private void Answer(bool retries)
    {
        callback?.Invoke(retries);
        Hide();
    }
}
