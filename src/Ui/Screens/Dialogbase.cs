using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// A screen over others that answers a question or tells something. It takes touches from the end of its entrance until it
/// is told to hide; then it leaves, and the menu controller removes it.
/// </summary>
public class Dialogbase : ScreenBase
{
    protected string _showParam = "IsShow";

    /// <summary>Shows the dialog coming and going; the one on the same object unless another is named.</summary>
    protected StateMachine? _animator
    {
        get => field ??= this.Get<StateMachine>();
        set;
    }

    public virtual float ANIMATION_TIME => 0.33f;

    /// <summary>The dialog is on its way out.</summary>
    public bool IsHiding { get; private set; }

    public override bool CanNotAction => IsHiding;

    public override bool HasAnsweredBackKey => IsHiding;

    /// <summary>Off, neither the dialog nor the dark beside it hears anything.</summary>
    public void SetInteractable(bool value)
    {
        TakesTouches = value;
        MenuController.InstanceOrNone?.SetBackScreenInteractive = value;
    }

    /// <summary>A dialog stays unless it says otherwise.</summary>
    public override void BackKey()
    {
    }

    public override void Init()
    {
        IsHiding = false;
        SetInteractable(false);
        base.Init();
    }

    /// <summary>Also called when a dialog above has gone. One that is leaving itself does not come back.</summary>
    public override void Show()
    {
        if (IsHiding)
            return;
        _animator?.Set(_showParam, true);
        Start(After(ANIMATION_TIME, () =>
        {
            if (!IsHiding)
                ShowedEvent();
        }));
        base.Show();
    }

    public override void Hide()
    {
        if (IsHiding)
            return;
        IsHiding = true;
        SetInteractable(false);
        _animator?.Set(_showParam, false);
        Start(After(ANIMATION_TIME, HideEvent));
        base.Hide();
        MenuController.InstanceOrNone?.HideDialog();
    }

    /// <summary>The entrance has ended.</summary>
    public virtual void ShowedEvent() => SetInteractable(true);

    /// <summary>The exit has ended.</summary>
    public virtual void HideEvent() => MenuController.InstanceOrNone?.BackCashe(this);

    private static IEnumerator After(float seconds, Action action)
    {
        if (seconds > 0)
            yield return Wait.RealSeconds(seconds);
        action();
    }
}
