using Orvel.Messages;

namespace Orvel.Game;

public static partial class DefineNetwork
{
    public static Task<GetMissionRewardResult> GetMissionRewardAsync(GetMissionRewardRequest request) =>
        Send(Endpoints.GetMissionRewardApi, request);

    /// <summary>All that wait in the present box.</summary>
    public static async Task<ValueList<PlayerPresent>> GetPresentsAsync() =>
        (await Send(Endpoints.GetPresentApi, new GetPresentRequest())).present_list ?? [];

    /// <summary>Answers those that the player really has now, with what became of their contents.</summary>
    public static async Task<ValueList<PlayerPresent>> AcceptPresentsAsync(IEnumerable<long> ids) =>
        (await Send(Endpoints.AcceptPresentApi, new AcceptPresentRequest([.. ids]))).present_list ?? [];

    public static Task<GetEventRewardResult> GetEventRewardAsync(IEnumerable<int> cumulativeRewardIDs) =>
        Send(Endpoints.GetEventRewardApi, new GetEventRewardRequest([.. cumulativeRewardIDs]));
}
