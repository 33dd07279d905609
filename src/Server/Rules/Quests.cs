using Orvel.Masters;
using Orvel.Messages;
using Orvel.Server.Players;

namespace Orvel.Server.Rules;

/// <summary>A quest from its start to the report of its battle. It costs something only when it is cleared.</summary>
static class Quests
{
    public static PrepareQuestResult Prepare(Account account, PrepareQuestRequest request)
    {
        var quest = account.Masters.Require<_SD_QuestMaster>(request.quest_master_id);
        QuestStart.Check(account, quest);
        var play = Begin(account, quest, Party.Require(account, request.formation_no));
        play.Keep(account);
        return new PrepareQuestResult(play.Log.quest_log_id);
    }

    public static GetQuestLogResult GetLog(Account account, GetQuestLogRequest request)
    {
        var play = QuestPlay.Require(account, request.quest_log_id);
        return new GetQuestLogResult(QuestRecord.Of(account, play.Log.quest_master_id), play.Log, play.Formation);
    }

    /// <summary>
    /// Never refuses what the battle has already decided. A lost battle leaves the log open, for it can be fought again until
    /// the player begins another quest.
    /// </summary>
    public static void Finish(Account account, PostProcessQuestRequest request)
    {
        var play = QuestPlay.Require(account, request.quest_log_id);
        if (play.IsCleared)
            return;
        if (account.Transaction.Logs.HasLater(play.Log.quest_log_id, account.Id))
            throw Refusal.Malformed("The player has begun another quest since.");
        var quest = account.Masters.Require<_SD_QuestMaster>(play.Log.quest_master_id);
        BattleMissions.Count(account, quest, request.in_game_log);
        Statistics.Count(account, request.in_game_log);
        if (request.clear_flg)
            QuestClear.Apply(account, quest, play, request).Keep(account);
    }

    /// <summary>The party and the player as they go into battle.</summary>
    public static QuestPlay Begin(Account account, _SD_QuestMaster quest, PlayerFormation formation)
    {
        var party = Party.Freeze(account, formation);
        var log = new PlayerQuestLog(
            account.Transaction.NextId(), quest.ID, 0, false, account.Player.exp, account.Held(KnownItem.Coin),
            null, null, null, null, [], [], [], []);
        return new QuestPlay(account.Now.UnixSeconds, [.. formation.characters.Select(place => place?.player_chara_id)], party, log);
    }
}
