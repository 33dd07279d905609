namespace Orvel.ContentTool;

/// <summary>The column scenario_type.</summary>
internal enum ScenarioKind
{
    Story = 1,
    Talk = 2,
    Tutorial = 3,
}
