namespace Orvel.Game;

/// <summary>Also enumerates the parts of its cells that drop their presses when the list moves.</summary>
public interface IIStaticScrollViewInvokeCancelController : IStaticScrollViewController, IEnumerable<IInvokeCancel_Scrollment>
{
    bool NeedCancelAction { get; }
}
