using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    public static Task<GetMissionRewardResult> GetMissionRewardAsync(GetMissionRewardRequest request) =>
        Send(Endpoints.GetMissionRewardApi, request);

    public static Task<GetEventRewardResult> GetEventRewardAsync(IEnumerable<int> cumulativeRewardIDs) =>
        Send(Endpoints.GetEventRewardApi, new GetEventRewardRequest([.. cumulativeRewardIDs]));
}
