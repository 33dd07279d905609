namespace Orvel.Messages;

/// <summary>Opens a new account.</summary>
/// <param name="gender">1 male, 2 female.</param>
public sealed record RegisterAccountRequest(string player_name, int gender) : Message;
