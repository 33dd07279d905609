namespace Orvel.Engine;

/// <summary>A named layer of the picture; later ones are drawn over earlier ones. The game names them once at its start.</summary>
public readonly record struct SortingLayer(int Index)
{
    private static string[] _names = ["Default"];

    public string Name => _names[Index];

    /// <summary>Names the layers from the back to the front.</summary>
    public static void Define(params string[] names) => _names = names;

    /// <summary>Any unknown name counts as the first layer.</summary>
    public static SortingLayer Named(string name) => new(Math.Max(0, Array.IndexOf(_names, name)));

    public override string ToString() => Name;
}
