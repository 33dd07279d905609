namespace Orvel.Messages;

/// <summary>The account found, for the player to confirm.</summary>
/// <param name="last_login_at">Unix seconds, 0 when unknown.</param>
public sealed record RestoreAccountPlayerDataResponse(string name, int rank, long last_login_at) : Message;
