namespace Orvel.Masters;

/// <param name="key">The value rows are looked up by; null for a table that is only read in order or by group.</param>
/// <param name="order">The order to keep the rows in; null for that of the file.</param>
public sealed class MasterTableInfo<T>(Func<T, int>? key = null, string? name = null, IComparer<T>? order = null)
    : MasterTableInfo(name ?? typeof(T).Name["_SD_".Length..], typeof(T))
    where T : class
{
    public override Array Read(ReadOnlySpan<byte> json, bool strict) =>
        strict ? MasterTableJson.ReadStrict<T>(json, Name) : MasterTableJson.Read<T>(json);

    public override byte[] Write(Array rows) => MasterTableJson.Write((T[])rows);

    public override IMasterTableLoader CreateLoader(MasterTables tables) =>
        new MasterTableLoader<T>(rows =>
        {
            if (order is not null)
                Array.Sort(rows, order);
            tables.Replace(new MasterTable<T>(rows, key));
        });
}
