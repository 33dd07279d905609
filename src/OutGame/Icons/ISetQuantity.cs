namespace Orvel.Game;

/// <summary>An icon with a quantity.</summary>
public interface ISetQuantity
{
    ExtendsText GetValueText { get; }
}
