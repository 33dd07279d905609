namespace Orvel.Game;

public static class IInvokeCancel_Scrollment_Expansion
{
    public static void CancelInvokes(this IEnumerable<IInvokeCancel_Scrollment>? targets)
    {
        foreach (var target in targets ?? [])
            target.CancelInvoke_Scrolled();
    }

    /// <summary>The cells of a list that drop their presses by themselves.</summary>
    public static IEnumerator<IInvokeCancel_Scrollment> GetCancelInvokeInstances(this ExtendsScrollView view) =>
        view.Cells.Select(static x => x.cell).OfType<IInvokeCancel_Scrollment>().GetEnumerator();
}
