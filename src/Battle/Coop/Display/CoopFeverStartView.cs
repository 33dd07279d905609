using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Somebody calls for the fever, and there is a moment to join in.</summary>
public sealed class CoopFeverStartView : Component
{
    private readonly ClipPlayer uiAnimation = null!;
    private readonly Image waitTimeGaugeFill = null!;
    private readonly Button? acceptButton;
    private readonly Label? requesterNameLabel;
    private readonly Image? requesterFrame;
    private readonly Figure? miniChara;

    private CoopFeverConditionManager? _fever;

    /// <param name="accept">The player joins in.</param>
    public void SetUp(Action accept) => acceptButton?.Clicked.Add(() =>
    {
        acceptButton?.IsInteractable = false;
        uiAnimation.Play("Coop_FeverStandby_Receiver_Go_Start");
        accept();
    });

    public void Show(CoopPlayerData caller, CoopFeverConditionManager fever)
    {
        _fever = fever;
        requesterNameLabel?.Text = caller.name.AsPlain();
        requesterFrame?.Sprite = Resources.Sprites.Find($"ui2_member_{caller.playerNumber + 1}");
        miniChara?.ShowMiniature(caller);
        acceptButton?.IsInteractable = true;
        Object.IsOn = true;
        uiAnimation.Play("Coop_FeverStandby_Wait");
    }

    public async Task Close(bool isAccepted)
    {
        uiAnimation.Play(isAccepted ? "Coop_FeverStandby_Accepted" : "Coop_FeverStandby_Rejected");
        await uiAnimation.WaitForEnd();
        Object.IsOn = false;
    }

    protected override void OnFrame() => waitTimeGaugeFill.FillAmount = _fever?.WaitingTime ?? 0;
}
