/*
 * Measures a battle while someone else plays it. Add takes readings, runs one block's play and
 * takes them again, keeping the worst values in fields; Outcome puts these together with the
 * battle's final state.
 */
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>Follows a battle from block to block.</summary>
/// <param name="thought">Seconds that the player thinks about a block.</param>
internal sealed class BattleWitness(OrvelBattleMain battle, int thought)
{
    private readonly HashSet<int> _deeds = [];
    private readonly int[] _waves = new int[battle.EnemysManagerObj.wavecountmax];
    private readonly double _begun = Clock.Time;
    private double _lastStrike, _longestLull, _worstBlow;

    public int Blocks => _waves.Sum();

    /// <summary>
    /// A battle that is not settled counts as 0 HP, and so as not won.
    /// </summary>
    public BattleOutcome Outcome => new(battle.isSettled ? (double)Members.GetNowHP() / Members.GetMaxHP() : 0, Blocks,
        battle.trickPlayControllerObj.GetTrickPlayTotalPoint(), Seconds / 60, _longestLull, _worstBlow, _waves, _deeds, battle.CheckQuestMissionClearIDs());

    private PartyMembersManager Members => battle.PartyMembersManagerObj;

    private double Seconds => Clock.Time - _begun + Blocks * thought;

    /// <summary>
    /// Summed as long, since a sum of int throws on overflow.
    /// </summary>
    private long Dealt => battle.GetWaveHistoryListByTurnActor(battle.GetTurnActor()).Sum(static x => (long)x.total_damage);

    /// <param name="play">Drops a block and waits for what follows.</param>
    public void Add(Action play)
    {
        // ToArray fixes the enemies about to act before play changes their turns; one without a
        // skill gives 0.
        var ready = battle.EnemysManagerObj.GetEnemyAliveList().Where(static x => x.GetTurnNum() == 1).Select(static x => (Enemy: x, Deed: x.GetSkillData()?.ID ?? 0)).ToArray();
        var (taken, dealt) = (Members.totalDamageReceived, Dealt);
        // Counted before play, which may move on to the next wave.
        _waves[battle.EnemysManagerObj.NowWaveCount() - 1]++;
        play();
        _deeds.UnionWith(ready.Where(static x => !x.Enemy.isHP0()).Select(static x => x.Deed));
        _worstBlow = Math.Max(_worstBlow, (double)(Members.totalDamageReceived - taken) / Members.GetMaxHP());
        // A strike sets the lull back to nothing at the block's end. With 12 seconds of thought,
        // two blocks without one make at least 24.
        if (Dealt > dealt)
            _lastStrike = Seconds;
        _longestLull = Math.Max(_longestLull, Seconds - _lastStrike);
    }
}
