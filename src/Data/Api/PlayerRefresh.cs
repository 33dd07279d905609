using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Brings what the game knows of the player up to date after a call, before the caller has its answer.</summary>
internal static class PlayerRefresh
{
    public static async Task After(Message answer, GetPlayerRequest? changes)
    {
        if (answer is GetPresentResult presents)
            PlayerUtilities.UpdatePresentBoxCount(presents);
        if (answer is RollGachaResult)
            await FetchPresents();
        if (changes is null || answer is HomeResult { invite: not { items.Count: > 0 } })
            return;

        var refreshed = await PlayerDataStore.SGetPlayerAsync(changes);
        if (answer is HomeResult && !refreshed.IsError && ApiCrypto.SessionToken.Length > 0)
            await FetchPresents();
    }

    private static Task FetchPresents() => Endpoints.GetPresentApi.SendAsync(new GetPresentRequest(), null, ApiRequestHandling.ALL);
}
