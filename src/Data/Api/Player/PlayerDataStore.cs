using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Holds what the game knows of the player, and asks the server for what has changed.</summary>
public sealed class PlayerDataStore
{
    private PlayerData _playerData;

    private PlayerDataStore() => _playerData = PlayerData.Create(this);

    public static PlayerDataStore Instance { get; } = new();

    public static PlayerData DataStore => Instance._playerData;

    /// <summary>
    /// Fetches the sections asked for, merges them, and tells whoever shows them. After an error everything stays as it was.
    /// </summary>
    public static async Task<ApiResponse<GetPlayerResult>> SGetPlayerAsync(GetPlayerRequest request, ApiRequestHandling handling = ApiRequestHandling.ALL)
    {
        var response = await Endpoints.GetPlayerApi.SendAsync(request, null, handling);
        if (response.IsError)
            return response;
        await DataStore.UpdatePlayerData(request, response.Data);
        OutGameUserData.Instance.UpDateData();
        return response;
    }

    public Task<ApiResponse<GetPlayerResult>> GetPlayerAsync(GetPlayerRequest request) => SGetPlayerAsync(request);

    /// <summary>Forgets the player.</summary>
    public void Initialize() => _playerData = PlayerData.Create(this);
}
