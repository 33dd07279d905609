using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Orvel.Server.Storage;

/// <summary>
/// Runs statements written as interpolated texts: each value becomes a parameter, never a part of the statement.
/// Every statement is prepared once.
/// </summary>
sealed class Sql(SqliteConnection connection) : IDisposable
{
    private readonly Dictionary<string, SqliteCommand> _prepared = [];

    public int Run(FormattableString statement) => Prepare(statement).ExecuteNonQuery();

    /// <summary>The first column of the first row, or the default where there is no row or no value.</summary>
    public T? Value<T>(FormattableString query) => Row(query, row => row.IsDBNull(0) ? default : row.GetFieldValue<T>(0));

    public T? Row<T>(FormattableString query, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(query).ExecuteReader();
        return reader.Read() ? read(reader) : default;
    }

    public List<T> Rows<T>(FormattableString query, Func<SqliteDataReader, T> read)
    {
        using var reader = Prepare(query).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(reader));
        return rows;
    }

    public void Dispose()
    {
        foreach (var command in _prepared.Values)
            command.Dispose();
    }

    private SqliteCommand Prepare(FormattableString statement)
    {
        if (!_prepared.TryGetValue(statement.Format, out var command))
            _prepared[statement.Format] = command = Create(statement);
        for (var i = 0; i < statement.ArgumentCount; i++)
            command.Parameters[i].Value = statement.GetArgument(i) ?? DBNull.Value;
        return command;
    }

    private SqliteCommand Create(FormattableString statement)
    {
        var command = connection.CreateCommand();
        var names = new object[statement.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            names[i] = $"$p{i}";
            command.Parameters.Add(new SqliteParameter { ParameterName = $"$p{i}" });
        }
        command.CommandText = string.Format(CultureInfo.InvariantCulture, statement.Format, names);
        return command;
    }
}
