using System.Collections;

namespace Orvel.Game;

/// <summary>A screen that fills the space between header and footer.</summary>
public class Menubase : ScreenBase
{
    /// <summary>Steps of the set-up; the menu is busy until they have ended.</summary>
    protected IEnumerator? _init;

    /// <summary>Steps of whatever the player has started.</summary>
    protected IEnumerator? _event;

    public override bool CanNotAction =>
        _init != null || _event != null || MenuController.InstanceOrNone is { HeaderFooterLock: true } || !(this as IApprover).IsApproval();

    /// <summary>The set-up goes on at once, not with the next frame.</summary>
    public override void Show()
    {
        base.Show();
        HandStepping.Step(ref _init);
    }

    protected override void OnFrame()
    {
        HandStepping.Step(ref _init);
        HandStepping.Step(ref _event);
    }
}
