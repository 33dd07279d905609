/*
 * Listens to the one voice channel to learn who speaks at the start of a battle, when the whole
 * party strikes and when a boss falls. As only IsPlaying can be asked, the tests stop the voice at
 * each look, so that whatever plays afterwards must have begun since.
 */
using Orvel.Engine;
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Who speaks in a battle.</summary>
public sealed class VoiceTests : BattleTest
{
    [Fact]
    public void Who_explains_a_battle_is_the_first_to_speak()
    {
        Open(FirstQuest);
        WaitFor(static () => SoundPlayer.Voice.IsPlaying);
        Assert.NotNull(Scenes.Find<InGameTutorialNaviBase>());
    }

    /// <summary>The others would cheer before it has struck.</summary>
    [Fact]
    public void When_all_strike_only_the_last_one_speaks()
    {
        // With the goal at the height of the attack line, reaching the first line already sets off
        // the attack of all. The table is changed before the battle begins, because the battle
        // takes its stage from it.
        foreach (var stage in MasterDataStore.Instance.Table<_SD_StageMaster>().Where(static _ => true))
            stage.goal_line_height = stage.attack_line_height;
        Begin();
        var party = Battle.playerActionController;
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
        WaitFor(() => Battle.isGoalTurnForAttack && party.isPlayerAttackAction && party.AllAttack_CutIn_Character_AnimationPlayCharaMoveOK());
        // Whatever was said on the way to the attack must not count.
        SoundPlayer.Voice.Stop();
        var lines = 0;
        WaitFor(() =>
        {
            // Stopping after each look keeps a long line from being counted once per frame, so the
            // sum is the number of lines begun.
            lines += SoundPlayer.Voice.IsPlaying ? 1 : 0;
            SoundPlayer.Voice.Stop();
            return !party.isPlayerAttackAction;
        });
        Assert.Equal(1, lines);
    }

    [Fact]
    public void A_boss_that_falls_beside_the_target_has_last_words_too()
    {
        const int StrikesAllThree = 10200300, Minion = 1101001;
        Begin(BossQuest, characters: [StrikesAllThree]);
        var (enemies, user) = (Battle.EnemysManagerObj, Battle.PartyMembersManagerObj.partyCharas[0]);
        while (!enemies.isBossWave())
        {
            // Every living enemy loses all it has, and the dropped block lets the battle go on to
            // the next wave, until the boss's wave is reached.
            enemies.GetEnemyAliveList().ForEach(static x => x.DamageHP(x.GetNowHP()));
            Drop();
        }
        // The boss stands alone at first; two minions, called one by one, bring the count to 2 and
        // then 3.
        for (var count = 2; count <= 3; count++)
        {
            enemies.SummonEnemy(Minion, null);
            WaitFor(() => enemies.GetEnemyAliveCount() == count && IsPlayersTurn);
        }
        var boss = enemies.EnemyList[0];
        // One hit point is left, so the skill is sure to fell the boss if it strikes it, while the
        // target is the enemy at index 1 and not the boss at 0.
        boss.DamageHP(boss.GetNowHP() - 1);
        Battle.targetedEnemy = 1;
        user.ChargeSkill(user.GetSpecialAttackCountMax());
        WaitFor(() => IsPlayersTurn);
        Battle.OnActiveSkillUse(user.manageNum);
        WaitFor(() =>
        {
            // The voice is silenced until the boss begins to fall, so a voice that plays after the
            // wait started with the fall.
            if (!boss._isDefeating)
                SoundPlayer.Voice.Stop();
            return boss._isDefeating;
        });
        Assert.True(SoundPlayer.Voice.IsPlaying);
    }
}
