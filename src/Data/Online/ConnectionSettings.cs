namespace Orvel.Game;

/// <summary>Where the rooms are. Without a server of their own they are with the game server.</summary>
public sealed record ConnectionSettings(string Server = "", int Port = 0)
{
    internal Uri Address => Server == "" ? ApiCrypto.ApiBaseAddress! : new UriBuilder(ApiCrypto.ApiBaseAddress!.Scheme, Server, Port).Uri;
}
