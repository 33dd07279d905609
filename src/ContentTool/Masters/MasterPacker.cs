using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Makes the master tables of content/masters: one JSON file a table.</summary>
public static class MasterPacker
{
    /// <param name="content">The content folder of the repository.</param>
    /// <param name="target">Receives the packed tables; a file that would not change is left alone.</param>
    /// <param name="sprites">The packed pictures, when the tables are to be checked against them.</param>
    /// <returns>The faults, each with its place; nothing is written when there are any.</returns>
    public static IReadOnlyList<string> Pack(string content, string target, SpriteStore? sprites = null)
    {
        MasterContent tables;
        try
        {
            tables = Make(content);
            if (tables.Faults.Count == 0) // else records are missing, and whatever names them would seem wrong
                Check(tables, content, sprites);
        }
        catch (ContentException fault)
        {
            return [fault.Message];
        }
        if (tables.Faults.Count > 0)
            return [.. tables.Faults.Distinct()];

        Directory.CreateDirectory(target);
        foreach (var table in MasterTableList.All)
            WriteIfChanged(Path.Combine(target, table.Name + ".json"), table.Write(Rows(table, tables)));
        return [];
    }

    internal static MasterContent Make(string folder)
    {
        var source = new CsvFolder(Path.Combine(folder, "masters"));
        var scenes = new StoryScenes(Path.Combine(folder, "stories"));
        var content = new MasterContent(source);
        PlainTables.Make(content, source);
        StoryScenes.Make(content, scenes);
        ItemRules.Make(content);
        CharacterRules.Make(content);
        AbilityRules.Make(content);
        EquipmentAbilityRules.Make(content);
        SkillRules.Make(content);
        EquipmentRules.Make(content);
        GrowthRules.Make(content);
        AreaRules.Make(content);
        DropRules.Make(content);
        QuestRules.Make(content, scenes);
        WaveRules.Make(content);
        TrialRules.Make(content);
        CoopRules.Make(content);
        GachaRules.Make(content);
        ShopRules.Make(content);
        HomeRules.Make(content, scenes);
        SocialRules.Make(content);
        PictureNumbers.Fill(content);
        return content;
    }

    private static void Check(MasterContent tables, string content, SpriteStore? sprites)
    {
        MasterChecks.Run(tables);
        MasterMusic.Check(tables, Path.Combine(content, "sound", "music"));
        if (sprites is not null)
            MasterPictures.Check(tables, sprites);
    }

    private static Array Rows(MasterTableInfo table, MasterContent content)
    {
        var records = content.Records(table);
        var rows = Array.CreateInstance(table.RecordType, records.Count);
        for (var i = 0; i < rows.Length; i++)
            rows.SetValue(WithoutNulls(records[i].Value, table), i);
        return rows;
    }

    /// <summary>The game expects lists and texts to be there, if only empty.</summary>
    private static object WithoutNulls(object record, MasterTableInfo table)
    {
        foreach (var column in table.Columns.Where(column => column.GetValue(record) is null))
        {
            column.SetValue(record, column.FieldType == typeof(string)
                ? ""
                : Array.CreateInstance(column.FieldType.GetElementType()!, 0));
        }
        return record;
    }

    private static void WriteIfChanged(string file, byte[] bytes)
    {
        if (!File.Exists(file) || !File.ReadAllBytes(file).AsSpan().SequenceEqual(bytes))
            File.WriteAllBytes(file, bytes);
    }
}
