namespace Orvel.Messages;

/// <summary>One call of the game's server.</summary>
/// <param name="path">Without "/v1".</param>
/// <param name="changes">The sections of the player's data that a success changes; the game fetches them again.</param>
public sealed class Endpoint<TRequest, TResult>(string path, GetPlayerRequest? changes = null)
    where TRequest : Message
    where TResult : Message
{
    public string Path { get; } = path;

    public GetPlayerRequest? Changes { get; } = changes;
}
