namespace Orvel.Masters;

/// <param name="key">The value rows are looked up by; null for a table that is only read in order or by group.</param>
public sealed class MasterTableInfo<T>(Func<T, int>? key = null, string? name = null)
    : MasterTableInfo(name ?? typeof(T).Name["_SD_".Length..], typeof(T))
    where T : class
{
    public Func<T, int>? Key { get; } = key;

    public override Array Read(ReadOnlySpan<byte> json, bool strict) =>
        strict ? MasterTableJson.ReadStrict<T>(json, Name) : MasterTableJson.Read<T>(json);

    public override byte[] Write(Array rows) => MasterTableJson.Write((T[])rows);
}
