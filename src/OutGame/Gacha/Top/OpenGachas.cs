using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The gachas that the player can choose from now, the most important one first.</summary>
public static class OpenGachas
{
    private const int OnlyWithTickets = 1, OnlyUntilDrawn = 2;

    /// <param name="seen">Those that the player has before him stay until they end, whatever he has left to draw with.</param>
    public static _SD_GachaCoreMaster[] List(params _SD_GachaCoreMaster[] seen)
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        return [.. MasterDataStore.Instance.GetAllGachaCoreData()
            .Where(gacha => gacha.start_date < now && now < gacha.end_date && (seen.Contains(gacha) || !IsHidden(gacha)))
            .OrderByDescending(static gacha => gacha.display_priority)];
    }

    private static bool IsHidden(_SD_GachaCoreMaster gacha) => gacha.hidden_type switch
    {
        OnlyWithTickets => GachaTickets.CountUsable(gacha) == 0,
        OnlyUntilDrawn => IsDrawn(GachaDraw.Of(gacha)),
        _ => false,
    };

    /// <summary>One button that is used up is enough, unless another has no limit.</summary>
    private static bool IsDrawn(GachaDraw[] draws) =>
        Array.Exists(draws, static draw => draw.Remaining == 0) && !Array.Exists(draws, static draw => draw.Remaining == GachaDraw.Unlimited);
}
