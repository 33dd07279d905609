using System.Reflection;

namespace Orvel.Masters;

/// <summary>What is known of a master table before it is loaded: its name, its record class and its key.</summary>
public abstract class MasterTableInfo(string name, Type recordType)
{
    public string Name { get; } = name;

    public Type RecordType { get; } = recordType;

    /// <summary>The columns in the order of the table; the first is the row's id.</summary>
    public IReadOnlyList<FieldInfo> Columns { get; } = recordType.GetFields(BindingFlags.Public | BindingFlags.Instance);

    /// <summary>Reads a JSON array of records; see <see cref="MasterTableJson"/>.</summary>
    public abstract Array Read(ReadOnlySpan<byte> json, bool strict);

    public abstract byte[] Write(Array rows);

    /// <summary>A loader that puts the table into <paramref name="tables"/>.</summary>
    public abstract IMasterTableLoader CreateLoader(MasterTables tables);
}
