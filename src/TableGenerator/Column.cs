namespace Orvel.TableGenerator;

/// <summary>A column as a ".tables" file declares it.</summary>
/// <param name="type">As the server's model has it.</param>
/// <param name="isInRecord">Whether the game's record has the column too.</param>
/// <param name="line">Where it stands, counted from 1.</param>
internal sealed class Column(string name, string type, string meaning, bool isInRecord, int line)
{
    public string Name { get; } = name;

    public string Meaning { get; } = meaning;

    public bool IsInRecord { get; } = isInRecord;

    public int Line { get; } = line;

    public bool IsList { get; } = type.EndsWith("[]");

    /// <summary>The type of a value, or of each value of a list.</summary>
    public string ValueType { get; } = type.Replace("[]", "");

    /// <summary>The game holds plain values, and times in 32 bits.</summary>
    public string PlainType { get; } = type.Replace("[]", "").TrimEnd('?').Replace("long", "int");
}
