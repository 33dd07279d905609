using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    private const int FollowMaximum = 50;

    /// <summary>What is new when the home screen opens. The player goes on meanwhile.</summary>
    public static async Task<HomeResult> RequestHomeAPI() => (await Endpoints.HomeApi.SendAsync(new ApiEmptyBody(), null, ApiRequestHandling.ERROR)).Data!;

    public static Task<GetOtherPlayerResult> GetOtherPlayerAsync(string player_key) =>
        Send(Endpoints.GetOtherPlayerApi, new GetOtherPlayerRequest(player_key));

    public static Task AddFollows(string addplayerkey) => Send(Endpoints.AddFollowApi, new AddFollowRequest(addplayerkey, 0));

    public static Task RemoveFollows(string removeplayerkey) =>
        Send(Endpoints.RemoveFollowApi, new RemoveFollowRequest(removeplayerkey));

    public static async Task<ValueList<Supporter>?> GetFollows() =>
        (await Send(Endpoints.GetFollowApi, new GetFollowRequest(0, FollowMaximum))).list;
}
