namespace Orvel.Engine;

/// <summary>A method that a clip calls on the object of its player, with at most one number or text.</summary>
/// <param name="Time">Seconds since the start of the clip.</param>
public sealed record ClipEvent(float Time, string Method, string? Argument = null);
