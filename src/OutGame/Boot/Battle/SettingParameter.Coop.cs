using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

public static partial class SettingParameter
{
    /// <summary>What only battles together use.</summary>
    public sealed partial record FromOutGameParamator
    {
        public long coopBattleLogID { get; init; }

        /// <summary>The four, in the same order for everybody: behind the players those of the computer.</summary>
        public IReadOnlyList<MultiPlayPlayerFormation> coopSeats { get; init; } = [];

        /// <summary>This player's place among them.</summary>
        public int coopPlayerNumber { get; init; }

        /// <summary>Where friends meet again after the battle; empty for those who do not know each other.</summary>
        public string coopWaitingRoomId { get; init; } = "";

        /// <summary>Who makes that room.</summary>
        public long coopWaitingHostId { get; init; }

        /// <param name="log">The battle as the server has prepared it, with this player's party.</param>
        /// <param name="order">The players' ids by their seats.</param>
        public FromOutGameParamator SetupForCoop(long coopBattleLogId, string waitingRoomId, long waitingHostId, GetCoopBattleLogResult log, long[] order)
        {
            var player = PlayerDataStore.DataStore.Player;
            var own = new MultiPlayPlayerFormation(new MultiPlayPlayer(player.id, 1, player.name, player.player_badge_master_id), log.formation);
            MultiPlayPlayerFormation[] all = [own, .. log.other_member_formations ?? []];
            var players = all.Where(static x => x.multi_play_player!.IsHuman)
                .OrderBy(x => Array.IndexOf(order, x.multi_play_player!.player_id)).ThenBy(static x => x.multi_play_player!.player_id);
            MultiPlayPlayerFormation[] seats = [.. players, .. all.Where(static x => !x.multi_play_player!.IsHuman)];
            return WithQuest(new GetQuestLogResult(log.quest_status, log.quest_log, log.formation)) with
            {
                coopBattleLogID = coopBattleLogId,
                coopSeats = seats,
                coopPlayerNumber = Array.IndexOf(seats, own),
                coopWaitingRoomId = waitingRoomId,
                coopWaitingHostId = waitingHostId,
            };
        }
    }
}
