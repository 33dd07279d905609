using System.Reflection;
using Orvel.Messages;

namespace Orvel.Masters;

/// <summary>What is known of a master table before it is loaded: its name, its record class and its key.</summary>
public abstract class MasterTableInfo(Type recordType)
{
    public string Name { get; } = recordType.Name["_SD_".Length..].Replace("_", "");

    public Type RecordType { get; } = recordType;

    /// <summary>The columns in the order of the table; the first is the row's id.</summary>
    public IReadOnlyList<FieldInfo> Columns => RecordShape.Of(RecordType).Columns;

    /// <summary>
    /// Reads a JSON array with an object for each record and the column names as keys.
    /// Unknown columns are passed over and missing ones keep their default, as a download may be newer or older than the game.
    /// </summary>
    /// <param name="strict">For tables that people write: every column must exist, once, and have a value.</param>
    /// <exception cref="MasterTableException">Names the table, the row and the column.</exception>
    public abstract Array Read(ReadOnlySpan<byte> json, bool strict = false);

    /// <summary>The rows as the server hands them out, in the form that all its messages have.</summary>
    public byte[] Write(Array rows) => MessageJson.WriteAll(rows.Cast<IMasterRecord>().Select(row => row.ToModel()));

    /// <summary>A loader that puts the table into <paramref name="tables"/>.</summary>
    public abstract IMasterTableLoader CreateLoader(MasterTables tables);
}
