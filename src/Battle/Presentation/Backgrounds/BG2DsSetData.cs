using Orvel.Engine;

namespace Orvel.InGame;

/// <summary>What a land gives the battle besides its picture.</summary>
public sealed class BG2DsSetData : Component
{
    /// <summary>The light that falls on the party.</summary>
    public Color CharaAmbientColor { get; set; } = Color.White;
}
