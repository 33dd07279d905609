namespace Orvel.Game;

/// <summary>Something went wrong for good: the only way leads back to the title.</summary>
public class DialogErrorToReturnTitle : Dialogbase
{
    public void OnClickReturnTitle() => Hide();

    public override void HideEvent()
    {
        MenuController.Instance.Start(ToReboot.GoToReBootWithFade());
        base.HideEvent();
    }
}
