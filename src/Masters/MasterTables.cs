using System.Collections;
using System.Runtime.CompilerServices;
using System.Text;

namespace Orvel.Masters;

/// <summary>
/// All master tables with their lookups, and the rules that the game and its server both apply.
/// A lookup that finds nothing says so in the log and gives nothing; it never throws.
/// The lookups of a table stand in the folder of its records.
/// </summary>
public partial class MasterTables
{
    private readonly Dictionary<string, IMasterTableLoader> _loaders;
    private readonly object?[] _tables = new object?[MasterTableList.All.Count];

    public MasterTables() =>
        _loaders = MasterTableList.All.ToDictionary(table => table.Name, table => table.CreateLoader(this));

    public bool Knows(string table) => _loaders.ContainsKey(table);

    /// <summary>Takes in the text of a table, in place of what was loaded before. Tables may be loaded side by side.</summary>
    public void Load(string table, string json) => _loaders[table].LoadJson(json);

    /// <summary>Puts records in the place of what their tables held.</summary>
    public void Put(params IEnumerable<object> records)
    {
        foreach (var table in records.GroupBy(record => record.GetType()))
        {
            var info = MasterTableList.All.First(info => info.RecordType == table.Key);
            var rows = Array.CreateInstance(table.Key, table.Count());
            ((ICollection)table.ToList()).CopyTo(rows, 0);
            Load(info.Name, Encoding.UTF8.GetString(info.Write(rows)));
        }
    }

    /// <summary>Loads every table from the files "name.json" of a folder.</summary>
    public void LoadFolder(string folder) => Parallel.ForEach(MasterTableList.All, table =>
    {
        try
        {
            Load(table.Name, File.ReadAllText(Path.Combine(folder, table.Name + ".json")));
        }
        catch (Exception exception) when (exception is not MasterTableException)
        {
            throw new MasterTableException(table.Name, null, null, exception.Message, exception);
        }
    });

    /// <summary>A table by its record class; empty until it is loaded.</summary>
    public MasterTable<T> Table<T>() where T : class => (MasterTable<T>?)_tables[Slot<T>.Index] ?? MasterTable<T>.Empty;

    internal void Replace<T>(MasterTable<T> table) where T : class => _tables[Slot<T>.Index] = table;

    private bool IsLoaded<T>() => _tables[Slot<T>.Index] is not null;

    /// <summary>Told of every lookup that should have found something.</summary>
    protected virtual void ReportMiss(string message) => LogError(message);

    protected virtual void LogError(string message) => Console.Error.WriteLine(message);

    private T? Find<T>(
        int key,
        [CallerArgumentExpression(nameof(key))] string keyName = "",
        [CallerMemberName] string lookup = "")
        where T : class =>
        OrMiss(Table<T>().Find(key), key, keyName, "NotFound", lookup);

    /// <summary>Passes a found row on and reports a missing one.</summary>
    private T? OrMiss<T>(
        T? row,
        int key,
        [CallerArgumentExpression(nameof(key))] string keyName = "",
        string verdict = "NotFound",
        [CallerMemberName] string lookup = "")
        where T : class
    {
        if (row is null)
            ReportMiss($"Error {typeof(T).Name}({lookup}) {keyName}: {key} is {verdict}");
        return row;
    }

    private T[] OrMissAll<T>(
        T[] rows,
        int key,
        [CallerArgumentExpression(nameof(key))] string keyName = "",
        [CallerMemberName] string lookup = "")
        where T : class
    {
        if (rows.Length == 0)
            ReportMiss($"Error {typeof(T).Name}({lookup}) {keyName}: {key} is Data NotFound");
        return rows;
    }

    private static class Slot<T>
    {
        public static readonly int Index = IndexOf(typeof(T));

        private static int IndexOf(Type record)
        {
            for (var i = 0; i < MasterTableList.All.Count; i++)
            {
                if (MasterTableList.All[i].RecordType == record)
                    return i;
            }

            throw new ArgumentException($"{record.Name} is not the record of a loaded master table.");
        }
    }
}
