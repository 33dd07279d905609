/*
 * Brings everybody in the room into the battle by way of the room's properties. Go, on the host's
 * side, asks for a battle or a search ticket; Follow, on each player's side, reacts to what then
 * stands in the properties. CatchUp does the same on entering and on coming back to the menu.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>The way from the room into the battle.</summary>
public sealed partial class WaitingRoomMenuPresenter
{
    /// <summary>Four go at once; fewer look for companions first. If they cannot, whoever is left stays in the room.</summary>
    private async Task Go()
    {
        using var guard = new TouchGuardScope();
        var room = Network.CurrentRoom!;
        // Closed before the request, so that nobody joins between the count of players and the
        // answer. It stays closed on success and is opened again on an error.
        room.IsOpen = false;
        var error = room.PlayerCount == CoopEntry.MAX_PLAYER_COUNT
            ? await CoopEntry.Prepare(_quest, room.CustomProperties.Get(ROOM_UNIQUE_CLIENT_ID, ""), room.Name)
            : await RequestTicket(room);
        if (error == null || !Network.InRoom)
            return;
        room.IsOpen = true;
        if (error.code == 0)
            return; // a lost call has been told
        await DefineNetwork.LearnWhatIsMissing();
        QuestList_Base.ExplainRefusal(_quest, unseen: QuestRefusal.FriendGone);
    }

    /// <inheritdoc cref="CoopEntry.Prepare"/>
    private async Task<ApiErrorResult?> RequestTicket(Room room)
    {
        var request = new RequestCoopBattleMatchingRequest(_quest, [.. Others.Select(static x => x.GetPlayerId())], room.Name);
        var answer = await Endpoints.RequestCoopBattleMatchingApi.SendAsync(request, null, CoopEntry.StaysInRoom);
        // Written to the room and not used here: Follow opens the search for host and guests
        // alike.
        if (answer.Data is { ticket_id: var ticket })
            room.SetCustomProperties(new() { [CoopEntry.TicketKey] = ticket });
        return answer.Error;
    }

    /// <summary>What has happened in the room while this menu did not listen is seen now.</summary>
    private void CatchUp()
    {
        if (!Network.InRoom)
            Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);
        else if (IsHostGone)
            Dissolve();
        else
        {
            ShowQuest();
            ShareParty();
            // Comes last, because once it sets _isBeginning, Refresh does nothing any more.
            Follow();
        }
    }

    private void Follow()
    {
        if (_isBeginning || _isLeaving || Network.CurrentRoom is not { CustomProperties: var properties })
            return;
        var (next, host) = (properties.Get(ROOM_NEXT_ROOM_ID, ""), Host);
        if (properties.ContainsKey(CoopEntry.LogKey))
        {
            // Set before the wait, so that a further change of the properties does not begin the
            // battle twice.
            _isBeginning = true;
            Begin(next, host).Forget(this);
        }
        else if (Ticket != "")
        {
            (_ticket, _isBeginning) = (Ticket, true);
            Manager_MenuAndDialog.Instance.CreateMenu<MatchingCoopMenuPresenter>(x => x.SetData(_quest, _ticket, next, host));
        }
    }

    private async Task Begin(string next, long host)
    {
        if (await CoopEntry.Begin(_quest, next, host))
            return;
        // Has to be taken back first, since Leave does nothing while _isBeginning is set.
        _isBeginning = false;
        Leave(DefineTexts.COOP_DISCONNECTED_ERROR_TITLE, LineLost);
    }
}
