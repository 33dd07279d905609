using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The gachas that the player can choose from now, the most important one first.</summary>
public static class OpenGachas
{
    private const int OnlyWithTickets = 1, OnlyUntilDrawn = 2;

    public static _SD_GachaCoreMaster[] List()
    {
        var now = ServerClock.Instance.GetNowUnixSeconds();
        return [.. MasterDataStore.Instance.GetAllGachaCoreData()
            .Where(gacha => gacha.start_date < now && now < gacha.end_date && !IsHidden(gacha))
            .OrderByDescending(static gacha => gacha.display_priority)];
    }

    private static bool IsHidden(_SD_GachaCoreMaster gacha) => gacha.hidden_type switch
    {
        OnlyWithTickets => GachaTickets.CountUsable(gacha) == 0,
        OnlyUntilDrawn => GachaDraw.Of(gacha).All(static draw => draw.Remaining == 0),
        _ => false,
    };
}
