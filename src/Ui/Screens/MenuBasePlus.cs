using System.Collections;

namespace Orvel.Game;

/// <summary>
/// A menu that ignores the back key while it is busy, and knows when its parts have loaded. Screens put their own logic into
/// the operations that end with "Original".
/// </summary>
public class MenuBasePlus : Menubase, ILoadCounter
{
    /// <summary>Steps of the set-up; the menu is busy until they have ended.</summary>
    protected IEnumerator? _init;

    /// <summary>Steps of whatever the player has started.</summary>
    protected IEnumerator? _event;

    public MenuBasePlus() => Loads = new LoadCount("[MenuBase/Loader]", () => LoadEnd_After_Action());

    public LoadCount Loads { get; }

    public virtual Action LoadEndAction => Loads.End;

    public bool CanNotAction => _init != null || _event != null || MenuController.InstanceOrNone is { HeaderFooterLock: true };

    public override void BackKey()
    {
        if (CanNotAction)
            return;
        BackKey_Original();
        MenuController.Instance.BackCashe(this);
    }

    public override void Init()
    {
        Loads.Reset();
        Init_Original();
    }

    /// <summary>The set-up goes on at once, not with the next frame.</summary>
    public override void Show()
    {
        HandStepping.Step(ref _init);
        Show_Original();
    }

    public override void Hide() => Hide_Original();

    public override void Release() => Release_Original();

    public override void OnResume() => OnResume_Original();

    public override void OnPause() => OnPause_Original();

    /// <summary>All parts have loaded, for the first time.</summary>
    public virtual void LoadEnd_After_Action()
    {
    }

    protected override void OnFrame()
    {
        HandStepping.Step(ref _init);
        HandStepping.Step(ref _event);
    }

    protected virtual void BackKey_Original()
    {
    }

    protected virtual void Init_Original()
    {
    }

    protected virtual void Show_Original()
    {
    }

    protected virtual void Hide_Original()
    {
    }

    protected virtual void OnResume_Original()
    {
    }

    protected virtual void OnPause_Original()
    {
    }

    protected virtual void Release_Original()
    {
    }
}
