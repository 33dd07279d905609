/*
 * Fills a record by reflection, walking its public fields and counting up one number, so that
 * swapped or lost columns show when a test compares.
 */
namespace Orvel.Masters.Tests;

/// <summary>Records with a different value in every column.</summary>
internal static class SampleRecords
{
    public static object Fill(Type type)
    {
        var next = 0;
        return Value(type, ref next);
    }

    /// <summary>
    /// The counter goes by ref through arrays and nested records: an int followed by an int array
    /// gets 1 and [2, 3]. A type without a case here is taken for a record.
    /// </summary>
    private static object Value(Type type, ref int next)
    {
        if (type == typeof(int) || type == typeof(double) || type == typeof(float))
            return Convert.ChangeType(++next, type);
        if (type == typeof(string))
            return $"文字{++next}";
        if (type.IsArray)
        {
            var list = Array.CreateInstance(type.GetElementType()!, 2);
            for (var i = 0; i < list.Length; i++)
                list.SetValue(Value(type.GetElementType()!, ref next), i);
            return list;
        }

        var record = Activator.CreateInstance(type)!;
        foreach (var column in type.GetFields())
            column.SetValue(record, Value(column.FieldType, ref next));
        return record;
    }
}
