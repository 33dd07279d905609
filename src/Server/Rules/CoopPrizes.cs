/*
 * Hands one prize to each seat after a co-op battle. Award takes the quest's prizes by priority,
 * has Value read the matching figure from each log and picks the highest; seats left over get the
 * CLEAR prize.
 */
using Orvel.Masters;
using Orvel.Messages;
using Type = Orvel.Masters.CoopBattlePrizeType_DEF;

namespace Orvel.Server.Rules;

/// <summary>Finds something to praise at every seat: each prize goes to the best in its discipline, nobody gets two.</summary>
static class CoopPrizes
{
    /// <returns>One a seat.</returns>
    public static CoopPrize[] Award(MasterTables masters, _SD_QuestMaster quest, InGameLog[] logs)
    {
        var prizes = new CoopPrize?[logs.Length];
        var offered = masters.Table<_SD_CoopBattlePrizeMaster>().Where(x => x.quest_master_id == quest.ID).OrderBy(static x => x.priority).ToArray();
        foreach (var prize in offered)
        {
            var values = logs.Select(x => Value(x, prize.prize_type)).ToArray();
            // On a tie the lowest seat wins. If the best seat already holds a prize, this one
            // lapses and does not pass to the runner-up.
            var best = Array.IndexOf(values, values.Max());
            // Stays true past prizes nobody scored in, so the MVP reward goes with the first prize
            // given, not the first offered.
            var isFirst = Array.TrueForAll(prizes, static x => x == null);
            if (values[best] > 0)
                prizes[best] ??= new CoopPrize(prize, values[best], isFirst ? quest.mvp_reward_id : quest.multiplay_reward_id, isFirst);
        }
        // Needed even when no seat is left over, as First throws without it.
        var forAll = offered.First(static x => x.prize_type == Type.CLEAR);
        return [.. prizes.Select(x => x ?? new CoopPrize(forAll, 0, quest.multiplay_reward_id))];
    }

    /// <summary>
    /// CLEAR has no arm here and yields 0, so the loop never awards it.
    /// </summary>
    private static int Value(InGameLog log, int type) => type switch
    {
        Type.TOTAL_DAMAGE => log.total_damage,
        Type.MAX_DAMAGE => log.max_damage,
        Type.TRICK_COUNT => log.trick_count,
        Type.TRICK_POINT => log.max_trick,
        Type.HEIGHT => log.max_height,
        Type.USE_BLOCK_COUNT => log.max_block,
        Type.MAX_COMBO => log.max_combo,
        Type.USE_SKILL_COUNT => (int)(log.use_skills?.Sum(static x => x.skill_count) ?? 0),
        _ => 0,
    };
}
