using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>The lookups that depend on the player or on the time.</summary>
public sealed partial class MasterDataStore
{
    private static long Now => ServerClock.Instance.GetNowUnixSeconds();

    public _SD_NoticeMaster[] GetOpenNotices() => GetOpenNotices(Now);

    public _SD_ClubTermMaster? GetCurrentClubTerm() => GetCurrentClubTerm(Now);

    public _SD_ClubMaster[] GetCurrentTermClubs() => GetCurrentTermClubs(Now);

    /// <summary>Whether a character with these open pieces has evolved.</summary>
    public static bool HasOpenedPieceOfPowerType2(int skillBoardId, IReadOnlyDictionary<int, bool> openPieces) =>
        Instance.IsEvolved(skillBoardId, openPieces);

    /// <param name="state">None for a crystal that was never raised.</param>
    public bool CanCrystalLevelUp(_SD_CrystalMaster crystal, PlayerCrystal? state) =>
        PlayerDataStore.DataStore.Items.TryGetValue(crystal.cost_item_master_id, out var held)
        && CanCrystalLevelUp(crystal, state?.level ?? 1, state?.exp ?? 0, held.count);

    public bool HasLevelUpableCrystal() =>
        GetAllCrystalMaster().Any(crystal =>
            CanCrystalLevelUp(crystal, PlayerDataStore.DataStore.PlayerCrystals.GetValueOrDefault(crystal.ID)));
}
