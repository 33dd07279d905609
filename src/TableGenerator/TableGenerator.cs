using System.Collections.Immutable;
using Microsoft.CodeAnalysis;

namespace Orvel.TableGenerator;

/// <summary>
/// Makes two classes of each table that the ".tables" files of a project declare: the record that the game reads, and the
/// model that says the same to others.
/// </summary>
[Generator]
public sealed class TableGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context) =>
        context.RegisterSourceOutput(
            context.AdditionalTextsProvider.Where(file => file.Path.EndsWith(".tables")).Collect(), Write);

    private static void Write(SourceProductionContext context, ImmutableArray<AdditionalText> files)
    {
        var tables = files.SelectMany(Table.ReadAll).OrderBy(table => table.Name, StringComparer.Ordinal).ToList();
        var models = tables.ToDictionary(table => table.Name, table => table.Model);
        foreach (var table in tables)
            context.AddSource(table.Name + ".g.cs", new TableCode(table, models).Write());
        context.AddSource("SD_root.g.cs", TableCode.WriteRoot(tables));
    }
}
