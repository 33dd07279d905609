using System.Globalization;
using System.Text.RegularExpressions;
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// One file that stands for many prefabs: "Enemy_{gra_id-9}.prefab" begins with "for EnemyMaster" and makes a prefab for each
/// row of that table. {column} stands for the row's value, {column:9} for its number with nine digits: {column-9} in a file's
/// name, where Windows allows no colon. A file with a prefab's full name wins.
/// </summary>
internal sealed partial class PrefabFamily
{
    private readonly string _file, _key, _text;
    private readonly string _table;

    public PrefabFamily(string key, string file)
    {
        (_key, _file) = (key, file);
        var text = File.ReadAllText(file);
        var end = text.IndexOf('\n');
        if (end < 0 || text[..end].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) is not ["for", var table, ..])
            throw new ContentException(file, 1, "a file with a {column} in its name begins with the table that makes its prefabs: 'for EnemyMaster'");
        (_table, _text) = (table, text[end..]);
    }

    public static bool IsFamily(string file) => Path.GetFileName(file).Contains('{');

    /// <param name="masters">The packed master tables.</param>
    /// <param name="tables">The tables that people write; a family can be made for them too.</param>
    /// <param name="content">Holds the shapes of blocks and grounds, from which prefabs are made too.</param>
    public void AddTo(TextArchive archive, string masters, CsvFolder tables, string content)
    {
        foreach (var row in BlockRows.Of(_table, content) ?? Rows(masters, tables))
        {
            var name = Fill(_key, row);
            if (!archive.Has(name))
                archive.Add(name, _file, Fill(_text, row));
        }
    }

    /// <summary>Of each row a function from column to text.</summary>
    private IEnumerable<Func<string, string?>> Rows(string masters, CsvFolder tables)
    {
        if (MasterTableList.All.FirstOrDefault(x => x.Name == _table) is { } master)
            return master.Read(File.ReadAllBytes(Path.Combine(masters, $"{_table}.json"))).Cast<object>()
                .Select<object, Func<string, string?>>(row => column => Describe(master.Columns.FirstOrDefault(x => x.Name == column)?.GetValue(row)));
        if (tables.Tables.FirstOrDefault(x => x.Name == _table) is { } table)
            return table.Rows.Select<CsvRow, Func<string, string?>>(static row => column => row.Columns.Contains(column) ? row.Text(column) : null);
        throw new ContentException(_file, 1, $"there is no table {_table}.{Nearest.Advice(_table, MasterTableList.All.Select(static x => x.Name).Concat(tables.Tables.Select(static x => x.Name)))}");
    }

    private static string? Describe(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture);

    private string Fill(string text, Func<string, string?> row) => Column().Replace(text, match =>
    {
        var name = match.Groups["name"].Value;
        if (row(name) is not { } value)
            throw new ContentException(_file, 1 + text.AsSpan(0, match.Index).Count('\n'), $"{_table} has no column {name}");
        return match.Groups["digits"] is { Success: true } digits ? value.PadLeft(int.Parse(digits.Value, CultureInfo.InvariantCulture), '0') : value;
    });

    [GeneratedRegex(@"\{(?<name>\w+)([:-](?<digits>\d+))?\}")]
    private static partial Regex Column();
}
