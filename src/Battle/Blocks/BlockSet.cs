namespace Orvel.InGame;

/// <summary>Blocks that are drawn from together; a place may be empty.</summary>
[Serializable]
public sealed class BlockSet
{
    public List<OrvelObject?> Blocks { get; } = [];
}
