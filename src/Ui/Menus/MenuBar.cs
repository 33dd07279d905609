using System.Collections;
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// What header and footer have in common: their buttons lead away from the present screen, which may want to finish
/// something first, or refuse.
/// </summary>
public abstract class MenuBar : Component
{
    private Func<bool>? _eventApproval;
    private Func<IEnumerator>? moveEvent;
    private IEnumerator? _moveEnumerator;

    /// <summary>Called before a button leads away.</summary>
    public Action? MenuMoveCallback { get; set; }

    /// <summary>The bar leads somewhere, or something is being opened.</summary>
    public virtual bool IsInputLock => _moveEnumerator != null || IsOpening;

    public bool IsLock => IsInputLock || _eventApproval?.Invoke() == false;

    private static bool IsOpening => Manager_MenuAndDialog.InstanceOrNone is { IsEnableEvent: true };

    /// <summary>Takes the wishes of the screen on top.</summary>
    /// <param name="approval">False locks the buttons.</param>
    /// <param name="routine">Runs to its end before a button leads away.</param>
    public void SetUp(Action? callback, Func<bool>? approval, Func<IEnumerator>? routine) =>
        (MenuMoveCallback, _eventApproval, moveEvent) = (callback, approval, routine);

    /// <summary>Shows or hides itself and its parts as the screen on top wants it.</summary>
    public virtual void Settle(InitMenuData data) =>
        SetUp(data.m_FooterHeaderMoveCallback, data.m_FooterHeaderEventApproval, data.m_FooterHeaderMoveRoutine);

    protected override void OnFrame() => HandStepping.Step(ref _moveEnumerator);

    /// <summary>Does something once the screen has finished; nothing while the bar is locked.</summary>
    protected void AfterScreen(Action action)
    {
        if (!IsLock)
            _moveEnumerator = Steps(action);
    }

    protected void OpenMenu<T>() where T : Menubase
    {
        MenuMoveCallback?.Invoke();
        Manager_MenuAndDialog.Instance.CreateMenu<T>();
    }

    /// <summary>Meanwhile a tap on the screen may have led elsewhere: whoever is on the way there arrives.</summary>
    private IEnumerator Steps(Action action)
    {
        var finishing = moveEvent?.Invoke();
        while (finishing?.MoveNext() == true)
            yield return null;
        _moveEnumerator = null;
        if (!IsOpening)
            action();
    }
}
