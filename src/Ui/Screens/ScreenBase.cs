using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What every menu and dialog is to the menu controller. Whoever opens a screen calls <see cref="Init"/> and then <see cref="Show"/>.</summary>
public class ScreenBase : Component
{
    /// <summary>The screen is busy, or on its way out: neither its buttons nor the back key do anything.</summary>
    public virtual bool CanNotAction => false;

    /// <summary>The back key has led somewhere, which the player is to hear; not so where a dialog stays.</summary>
    public virtual bool HasAnsweredBackKey => true;

    /// <summary>What it asks can't be taken back: whoever taps on and on at one place agrees to nothing. For the prefab, or for whoever opens it.</summary>
    public bool ListensAnew { get; set; }

    /// <summary>It opens by itself and only once: no tap counts before the player can have seen it.</summary>
    public bool ComesOnce { get; set; }

    /// <summary>Off, nothing on the screen can be used, though it looks as before.</summary>
    protected internal bool TakesTouches
    {
        get => Object.Get<Group>() is not { IsInteractable: false };
        set => (Object.Get<Group>() ?? Object.Add<Group>()).IsInteractable = value;
    }

    /// <summary>The player wants to go back, and the screen is not busy.</summary>
    public virtual void BackKey()
    {
        using var guard = new TouchGuardScope();
        MenuController.InstanceOrNone?.BackCashe(this);
    }

    public virtual void Init()
    {
    }

    /// <summary>The screen is to be seen, for the first time or again.</summary>
    public virtual void Show()
    {
        if (ListensAnew)
            Input.ListenAnew();
        if (ComesOnce)
            Input.LetSeeOnce();
        ComesOnce = false; // Shown again, it has been seen.
    }

    public virtual void Hide()
    {
    }

    /// <summary>The loading view over the screen has gone.</summary>
    public virtual void EndLoading()
    {
    }

    /// <summary>The screen is on top again, because the one above has been left.</summary>
    public virtual void BackCash_Call()
    {
    }

    /// <summary>
    /// Ends when the player looks at this screen, and is neither on his way nor being told anything else. What opens by itself waits for it: he
    /// may have gone elsewhere at the moment at which the screen appeared.
    /// </summary>
    protected Task UntilSeen() => Delay.Until(() => MenuController.Instance is var screens && screens.IsFree && screens.TopScreen == this, EndToken);
}
