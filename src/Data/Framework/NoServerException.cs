namespace Orvel.Game;

/// <summary>There is no server to play on.</summary>
/// <param name="message">For a terminal.</param>
/// <param name="told">For the player.</param>
public sealed class NoServerException(string message, string told, Exception? inner = null) : IOException(message, inner)
{
    public string Told => told;
}
