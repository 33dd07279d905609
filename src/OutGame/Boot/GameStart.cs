namespace Orvel.OutGame;

/// <summary>Where the game begins for those who work on it; as a rule with its first scene.</summary>
/// <param name="Battle">The quest whose battle begins at once.</param>
/// <param name="Story">The scene that is told at once.</param>
/// <param name="IsMatch">Matches can be tried at once.</param>
public sealed record GameStart(int? Battle = null, int? Story = null, bool IsMatch = false);
