namespace Orvel.Engine;

/// <summary>The voice of a character.</summary>
/// <param name="Size">Of the head against a grown-up's; a smaller one sounds brighter.</param>
/// <param name="Liveliness">How far the melody moves.</param>
/// <param name="Breath">In decibels.</param>
internal sealed record Speaker(string Name, float Pitch, float Size, float Liveliness, float Speed, float Breath);
