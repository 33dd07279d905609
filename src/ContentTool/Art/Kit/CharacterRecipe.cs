namespace Orvel.ContentTool;

/// <summary>A character: which parts it wears, in which colours.</summary>
public sealed record CharacterRecipe
{
    public required string Name { get; init; }

    public required string Attribute { get; init; }

    public string? Weapon { get; init; }

    /// <summary>A worn weapon covers the hand and doesn't turn in it.</summary>
    public bool WeaponWorn { get; init; }

    /// <summary>Angles on the screen that replace those of a pose.</summary>
    public IReadOnlyDictionary<string, float> WeaponAngle { get; init; } = new Dictionary<string, float>();

    public IReadOnlyList<string> Behind { get; init; } = [];

    public string? HairBack { get; init; }

    public bool HairBackMirrored { get; init; }

    public IReadOnlyList<string> Back { get; init; } = [];

    public string? Leg { get; init; }

    public string? Torso { get; init; }

    public string? ArmUpper { get; init; }

    public string? ArmLower { get; init; }

    public IReadOnlyList<string> Neck { get; init; } = [];

    public string? Head { get; init; }

    public IReadOnlyList<string> Marks { get; init; } = [];

    /// <summary>The shape of the eyes, where the character has one of its own.</summary>
    public string? Eyes { get; init; }

    public string? Brows { get; init; }

    public string? HairFront { get; init; }

    public bool HairFrontMirrored { get; init; }

    public IReadOnlyList<string> Top { get; init; } = [];

    /// <summary>Scale of the standing figure; portraits leave it out.</summary>
    public float Size { get; init; } = 1;

    public string SlotPose { get; init; } = "slot";

    /// <summary>Slimmer parts that a party card shows instead.</summary>
    public SlotParts SlotParts { get; init; } = new();

    /// <summary>Folders with motions of its own, which win over those that all characters share.</summary>
    public IReadOnlyList<string> Motions { get; init; } = [];

    public IReadOnlyDictionary<string, string> Colours { get; init; } = new Dictionary<string, string>();

    /// <summary>Windows from the feet: icon, slot, portrait and bounds.</summary>
    public required IReadOnlyDictionary<string, float[]> Crop { get; init; }

    /// <summary>The drawings that can show a mood, the best one first.</summary>
    public IEnumerable<string> FacesFor(string mood) => [$"face_{mood}_{Eyes}", $"face_{mood}"];

    /// <inheritdoc cref="FacesFor"/>
    public IEnumerable<string> BrowsFor(string mood) => [$"brow_{mood}_{Brows}", $"brow_{mood}", $"brow_normal_{Brows}", "brow_normal"];
}
