namespace Orvel.Game;

/// <summary>Part of a list's cell that drops a pending press when the list begins to move.</summary>
public interface IInvokeCancel_Scrollment
{
    void CancelInvoke_Scrolled();
}
