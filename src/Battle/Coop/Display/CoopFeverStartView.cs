using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>Somebody calls for the fever, and there is a moment to join in.</summary>
public sealed class CoopFeverStartView : Component
{
    private const string Opening = "Coop_FeverStandby_Wait";

    private readonly ClipPlayer uiAnimation = null!;
    private readonly Image waitTimeGaugeFill = null!;
    private readonly Button? acceptButton;
    private readonly Label? requesterNameLabel;
    private readonly Image? requesterFrame;
    private readonly Figure? miniChara;

    private CoopFeverConditionManager? _fever;

    /// <summary>A press that was meant for the field when the board came does not count.</summary>
    /// <param name="accept">The player joins in.</param>
    public void SetUp(Action accept) => acceptButton?.Clicked.Add(() =>
    {
        if (uiAnimation.IsPlayingClip(Opening))
            return;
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
        Open().Forget(this);
    }

    public async Task Close(bool isAccepted)
    {
        uiAnimation.Play(isAccepted ? "Coop_FeverStandby_Accepted" : "Coop_FeverStandby_Rejected");
        await uiAnimation.WaitForEnd();
        Object.IsOn = false;
    }

    protected override void OnFrame() => waitTimeGaugeFill.FillAmount = _fever?.WaitingTime ?? 0;

    /// <summary>It moves on until somebody joins in or the time is over, which may be before it stands.</summary>
    private async Task Open()
    {
        uiAnimation.Play(Opening);
        await uiAnimation.WaitForEnd();
        if (uiAnimation.Current?.Name == Opening)
            uiAnimation.Play("Coop_FeverStandby_WaitLoop");
    }
}
