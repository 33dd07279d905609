/*
 * Turns the UTF-8 JSON of one table into typed records in a single forward pass. ReadTable walks
 * the outer array, ReadRecord matches keys to fields through RecordShape, and ReadValue chooses by
 * field type, recursing for lists and nested records. They share the position of one JSON reader:
 * each value method starts on the first token of its value and ends on its last, so the caller
 * moves on. The row and column are tracked only so that a fault can say where it happened.
 */
using System.Text.Json;

namespace Orvel.Masters;

/// <summary>
/// Reads the records of one table. A login meets 110 record classes for the first time, and getting to know them
/// takes a JSON serializer longer than reading them all; this needs nothing but their columns.
/// </summary>
internal ref struct MasterTableReader(ReadOnlySpan<byte> text, string table, bool strict)
{
    /// <summary>
    /// Must not be readonly: calls would then advance a copy and the position would stand still.
    /// </summary>
    private Utf8JsonReader _json = new(text);
    /// <summary>
    /// Counted from 1; 0 means that no record has begun, and Fault then gives no row.
    /// </summary>
    private int _row;
    private string? _column;

    public T[] ReadTable<T>() where T : class
    {
        try
        {
            _json.Read();
            Expect(JsonTokenType.StartArray, "a table is an array of records");
            var rows = new List<T>();
            while (_json.Read() && _json.TokenType != JsonTokenType.EndArray)
            {
                _row++;
                rows.Add((T)ReadRecord(RecordShape.Of(typeof(T))));
                _column = null;
            }

            // Reading past the closing bracket makes the JSON reader reject anything but white
            // space after the table.
            _json.Read();
            return [.. rows];
        }
        catch (Exception exception) when (exception is JsonException or FormatException or InvalidOperationException)
        {
            // Covers broken JSON, numbers that do not fit, such as 1.5 for an int, and tokens of
            // the wrong kind, so callers learn the table, row and column.
            throw Fault(exception.Message, exception);
        }
    }

    /// <summary>
    /// Columns that the text leaves out keep the value the record's constructor gave them.
    /// </summary>
    private object ReadRecord(RecordShape shape)
    {
        Expect(JsonTokenType.StartObject, "a record is an object");
        var record = Activator.CreateInstance(shape.Record)!;
        var given = strict ? new bool[shape.Columns.Length] : [];
        var next = 0;
        while (_json.Read() && _json.TokenType != JsonTokenType.EndObject)
        {
            // Must come before the next Read, while the reader is still on the key. With five
            // columns and next at 3, a key for column 0 is compared with 3, 4 and then 0.
            var index = shape.IndexOf(_json, next);
            if (strict)
                CheckColumn(index, given);
            _json.Read();
            if (index < 0)
            {
                // Passes over the whole value, nested lists and objects included; strict reading
                // has already thrown by now.
                _json.Skip();
                continue;
            }

            _column = shape.Columns[index].Name;
            next = index + 1;
            if (_json.TokenType != JsonTokenType.Null)
                shape.Columns[index].SetValue(record, ReadValue(shape.Columns[index].FieldType));
            else if (strict)
                throw Fault("null is not a value");
        }

        return record;
    }

    private object ReadValue(Type type)
    {
        if (type == typeof(int))
            return _json.GetInt32();
        if (type == typeof(string))
            return _json.GetString()!;
        if (type == typeof(int[]))
            return ReadIntegers();
        if (type == typeof(double))
            return _json.GetDouble();
        if (type == typeof(float))
            return _json.GetSingle();
        // Any type not named above is taken for a list or a nested record, so a new kind of number
        // needs its own branch.
        return type.IsArray ? ReadList(type.GetElementType()!) : ReadRecord(RecordShape.Of(type));
    }

    private int[] ReadIntegers()
    {
        Expect(JsonTokenType.StartArray, "a list is expected");
        var values = new List<int>();
        while (_json.Read() && _json.TokenType != JsonTokenType.EndArray)
            values.Add(_json.GetInt32());
        return [.. values];
    }

    private Array ReadList(Type element)
    {
        Expect(JsonTokenType.StartArray, "a list is expected");
        var values = new List<object>();
        while (_json.Read() && _json.TokenType != JsonTokenType.EndArray)
            values.Add(ReadValue(element));
        // The array must have the field's own element type, as an object[] could not be assigned
        // to it.
        var list = Array.CreateInstance(element, values.Count);
        for (var i = 0; i < values.Count; i++)
            list.SetValue(values[i], i);
        return list;
    }

    private void CheckColumn(int index, bool[] given)
    {
        // Set before the checks so that the fault can name even an unknown column.
        _column = _json.GetString();
        if (index < 0)
            throw Fault("there is no such column");
        if (given[index])
            throw Fault("the column is given twice");
        given[index] = true;
    }

    private readonly void Expect(JsonTokenType token, string otherwise)
    {
        if (_json.TokenType != token)
            throw Fault(otherwise);
    }

    private readonly MasterTableException Fault(string fault, Exception? inner = null) =>
        new(table, _row == 0 ? null : _row, _column, fault, inner);
}
