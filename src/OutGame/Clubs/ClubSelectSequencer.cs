using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Leads a player without a club to one of this term's clubs.</summary>
public static class ClubSelectSequencer
{
    private const int NoClub = 999;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <summary>Ends at once for a player who has a club, and between two terms.</summary>
    public static async Task PlayAsync()
    {
        var player = PlayerDataStore.DataStore;
        if (player.Club.club_master_id != NoClub || MasterDataStore.Instance.GetCurrentTermClubs() is not { Length: > 0 } clubs)
            return;
        await Screens.ShowDialog<DialogClubTutorial>();
        var choice = await Screens.ShowDialog<DialogClubSelect>(dialog => dialog.SetData(clubs));
        if (choice?.Chosen is { } club && await Join(club))
            await Screens.ShowDialog<DialogClubDecision>(dialog => dialog.SetData(club));
    }

    private static async Task<bool> Join(_SD_ClubMaster club) =>
        !(await Endpoints.UpdateClubApi.SendAsync(new UpdateClubRequest(club.ID), null, ApiRequestHandling.ASKED)).IsError;
}
