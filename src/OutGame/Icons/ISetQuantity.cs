using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>An icon with a quantity.</summary>
public interface ISetQuantity
{
    ExtendsText GetValueText { get; }
}
