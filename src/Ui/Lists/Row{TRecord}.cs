using Orvel.Engine;

namespace Orvel.Game;

/// <summary>A row of a list: it says how it shows a record. It can also stand alone.</summary>
public abstract class Row<TRecord> : ScrollViewItemBase, IInvokeCancel_Scrollment
{
    private Action<TRecord>? _chosen;

    /// <summary>What the row shows now; a list gives it others as it moves.</summary>
    public TRecord Record { get; private set; } = default!;

    /// <param name="chosen">Called when the player chooses the row.</param>
    public void SetData(TRecord record, Action<TRecord>? chosen = null)
    {
        (Record, _chosen) = (record, chosen);
        Show(record);
    }

    /// <summary>For the row's button: "clicked OnChosen".</summary>
    public void OnChosen() => _chosen?.Invoke(Record);

    public void CancelInvoke_Scrolled()
    {
        foreach (var button in this.AllBelow<ExtendsButton>())
            button.CancelInvoke_Scrolled();
    }

    protected abstract void Show(TRecord record);
}
