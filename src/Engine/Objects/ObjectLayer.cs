namespace Orvel.Engine;

/// <summary>A named layer of scene objects; cameras draw and bodies meet by it. The game names them once at its start.</summary>
public readonly record struct ObjectLayer(int Index)
{
    private static string[] _names = ["Default"];

    public string Name => _names[Index];

    public LayerMask Mask => new(1u << Index);

    public static void Define(params string[] names) => _names = names;

    public static ObjectLayer Named(string name)
    {
        var index = Array.IndexOf(_names, name);
        return index >= 0
            ? new ObjectLayer(index)
            : throw new ArgumentException($"There is no object layer '{name}'; there are {string.Join(", ", _names)}.", nameof(name));
    }

    public override string ToString() => Name;
}

/// <summary>A set of object layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask All = new(uint.MaxValue);

    public bool Has(ObjectLayer layer) => (Bits & (1u << layer.Index)) != 0;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);

    public static LayerMask operator ~(LayerMask a) => new(~a.Bits);

    public static LayerMask operator &(LayerMask a, LayerMask b) => new(a.Bits & b.Bits);
}
