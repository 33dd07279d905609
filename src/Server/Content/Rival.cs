namespace Orvel.Server.Content;

/// <summary>A name under which the computer plays rank matches.</summary>
/// <param name="Tier">The tier of ranks at whose players it is met.</param>
sealed record Rival(string Name, int Title, int Tier);
