namespace Orvel.OutGame;

/// <summary>What a prefab gives for a key.</summary>
[Serializable]
public class EnumPair<TKey, TObject> where TKey : struct, Enum
{
    public TKey Enum { get; set; }

    public TObject Obj { get; set; } = default!;
}
