using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    /// <summary>Nobody needs to follow anybody, and friends may still sit in a room: a lost call is only told, and a refused one comes back.</summary>
    private const ApiRequestHandling InPassing = ApiRequestHandling.ALL | ApiRequestHandling.REFUSALS | ApiRequestHandling.TOGETHER;

    /// <summary>What is new when the home screen opens. The player goes on meanwhile.</summary>
    public static async Task<HomeResult> RequestHomeAPI() => (await Endpoints.HomeApi.SendAsync(new ApiEmptyBody(), null, ApiRequestHandling.ERROR)).Data!;

    public static Task<GetOtherPlayerResult> GetOtherPlayerAsync(string player_key) =>
        Send(Endpoints.GetOtherPlayerApi, new GetOtherPlayerRequest(player_key));

    /// <summary>Who somebody is, and who of the two follows the other.</summary>
    /// <param name="isNoticed">The player sees the call, and reads when it is lost.</param>
    public static Task<ApiResponse<GetOtherPlayerResult>> FindPlayer(string player_key, bool isNoticed) =>
        Endpoints.GetOtherPlayerApi.SendAsync(new GetOtherPlayerRequest(player_key), null, isNoticed ? InPassing : ApiRequestHandling.NONE);

    /// <summary>Refused when the player follows too many, or when the other one has deleted his account.</summary>
    public static Task<ApiResponse<ApiEmptyResult>> AddFollows(string addplayerkey) =>
        Endpoints.AddFollowApi.SendAsync(new AddFollowRequest(addplayerkey, 0), null, InPassing);

    public static Task<ApiResponse<ApiEmptyResult>> RemoveFollows(string removeplayerkey) =>
        Endpoints.RemoveFollowApi.SendAsync(new RemoveFollowRequest(removeplayerkey), null, InPassing);

    /// <returns>None when the call was lost.</returns>
    public static async Task<ValueList<Supporter>?> GetFollows() =>
        (await Endpoints.GetFollowApi.SendAsync(new GetFollowRequest(0, DefinePlayerInfo.CONST_FOLLOW_MAX), null, InPassing)).Data?.list;
}
