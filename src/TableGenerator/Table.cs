/*
 * Reads ".tables" text line by line into tables with their columns, from which TableGenerator
 * makes its classes. A heading starts a table, and the lines below belong to it until the next
 * heading, so a heading has to come first.
 */
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;

namespace Orvel.TableGenerator;

/// <summary>A table as a ".tables" file declares it.</summary>
/// <param name="model">The name of the server's model of a row.</param>
internal sealed class Table(string file, string name, string model, string meaning)
{
    /// <summary>
    /// "item_set as Bundle Things kept" gives the name item_set, the model Bundle and the meaning
    /// "Things kept".
    /// </summary>
    private static readonly Regex Heading = new(@"^(\w+)(?: as (\w+))?(?: +(.*))?$");
    /// <summary>
    /// The leading space tells a column from a heading. "  (owner) long? Who has it" is a column
    /// whose parentheses keep it out of the record.
    /// </summary>
    private static readonly Regex ColumnLine = new(@"^ +(\()?(\w+)\)? +([\w?]+(?:\[\])?)(?: +(.*))?$");

    public string File { get; } = file;

    public string Name { get; } = name;

    public string Model { get; } = model;

    public string Meaning { get; } = meaning;

    public List<Column> Columns { get; } = [];

    /// <summary>A line that is neither a table nor a column, counted from 1.</summary>
    public int? FaultyLine { get; private set; }

    public static IEnumerable<Table> ReadAll(AdditionalText file)
    {
        var tables = new List<Table>();
        foreach (var line in file.GetText()!.Lines)
        {
            // Only an empty line is skipped; one of mere spaces counts as faulty. Of several
            // faulty lines in a table the last is remembered.
            var text = line.ToString();
            if (Heading.Match(text) is { Success: true } heading)
            {
                var name = heading.Groups[1].Value;
                var model = heading.Groups[2].Success ? heading.Groups[2].Value : ModelName(name);
                tables.Add(new Table(file.Path, name, model, heading.Groups[3].Value));
            }
            else if (ColumnLine.Match(text) is { Success: true } column)
                tables.Last().Columns.Add(new Column(
                    column.Groups[2].Value, column.Groups[3].Value, column.Groups[4].Value,
                    isInRecord: !column.Groups[1].Success, line.LineNumber + 1));
            else if (text.Length > 0)
                tables.Last().FaultyLine = line.LineNumber + 1;
        }
        return tables;
    }

    /// <summary>
    /// Turns "quest_log" into "QuestLog"; letters after the first of each word stay as they are.
    /// </summary>
    private static string ModelName(string name) =>
        string.Concat(name.Split('_').Select(word => char.ToUpperInvariant(word[0]) + word.Substring(1)));
}
