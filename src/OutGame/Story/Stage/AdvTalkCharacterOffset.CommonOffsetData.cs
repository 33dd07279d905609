using System.Numerics;

namespace Orvel.OutGame;

public sealed partial class AdvTalkCharacterOffset
{
    /// <summary>What a figure needs. Without a scale it keeps its own.</summary>
    [Serializable]
    public sealed class CommonOffsetData
    {
        public int Id { get; set; }

        public Vector2 CharaScale { get; set; }

        public Vector2 Position { get; set; }
    }
}
