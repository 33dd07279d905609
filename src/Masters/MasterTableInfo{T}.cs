namespace Orvel.Masters;

/// <param name="key">The value rows are looked up by; null for a table that is only read in order or by group.</param>
/// <param name="order">The order to keep the rows in; null for that of the file.</param>
public sealed class MasterTableInfo<T>(Func<T, int>? key = null, IComparer<T>? order = null) : MasterTableInfo(typeof(T))
    where T : class
{
    public override T[] Read(ReadOnlySpan<byte> json, bool strict = false) =>
        new MasterTableReader(json, Name, strict).ReadTable<T>();

    public override IMasterTableLoader CreateLoader(MasterTables tables) => new MasterTableLoader<T>(rows =>
    {
        if (order is not null)
            Array.Sort(rows, order);
        tables.Replace(new MasterTable<T>(rows, key));
    });
}
