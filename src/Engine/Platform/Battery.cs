namespace Orvel.Engine;

/// <param name="Percent">How much it holds.</param>
public readonly record struct Battery(int Percent, bool IsCharging);
