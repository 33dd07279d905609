using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>A toggle and the number that it stands for.</summary>
public interface ITogglePair
{
    ExtendToggle TargetToggle { get; }

    int TargetBitIndex { get; }
}
