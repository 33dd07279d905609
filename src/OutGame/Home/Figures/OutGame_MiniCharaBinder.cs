using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The figures of a film in which the characters of the screen appear.</summary>
public sealed class OutGame_MiniCharaBinder : Component
{
    public List<UISkeletalGraphicController> graphics { get; set; } = [];
}
