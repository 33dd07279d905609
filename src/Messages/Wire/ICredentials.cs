namespace Orvel.Messages;

/// <summary>An answer that holds a credential of the player: its text belongs in no log and in no store.</summary>
public interface ICredentials;
