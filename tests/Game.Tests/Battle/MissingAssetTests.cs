/*
 * Spoils one thing that a battle needs, such as a dialog's name, the enemies' gra_id or the
 * stage's base_id, and checks that play goes on or that the title screen comes. The tests that end
 * at the title set AreErrorsExpected before the step that fails, while the one that destroys a
 * battle at once calls CheckErrors itself.
 */
using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>Something that cannot be loaded never holds up the battle.</summary>
public sealed class MissingAssetTests : BattleTest
{
    [Theory]
    [InlineData(DefineEtc.PhaseType.EnemyPhase)]
    [InlineData(DefineEtc.PhaseType.PlayerOperatable)]
    public void The_turn_goes_on_without_a_dialog(DefineEtc.PhaseType phase)
    {
        Begin();
        var wasOpened = false;
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
        // The condition acts as well as asks: it tries the dialog again at each call until
        // isDialogOpen is true. The enemies' phase is caught at TurnCount 0, the player's at 1.
        WaitFor(() =>
        {
            if (!wasOpened && Blocks.IsBlockStableProcessing && Battle.TurnCount == (phase == DefineEtc.PhaseType.EnemyPhase ? 0 : 1) && Battle.CurrentPhase == phase)
            {
                Battle.uimanager.OpenDialog("Dialog_Missing");
                wasOpened = Battle.uimanager.isDialogOpen;
            }
            return IsPlayersTurn;
        });
        Assert.True(wasOpened);
        Assert.Equal(1, Battle.TurnCount);
    }

    [Fact]
    public void A_wave_that_cannot_be_loaded_is_told_and_left()
    {
        Begin();
        // Changed only after Begin, so that the first wave stands and the next one meets the -1.
        foreach (var enemy in MasterDataStore.Instance.Table<_SD_EnemyMaster>().Rows)
            enemy.gra_id = -1;
        AreErrorsExpected = true;
        foreach (var enemy in Battle.EnemysManagerObj.GetEnemyAliveList())
            enemy.DamageHP(int.MaxValue);
        Battle.OrvelBattleTouchManagerObj.Drop(Blocks.GeneOrvelObject!);
        WaitFor(() => Screens.Shown.Contains("title"));
    }

    /// <summary>The line to the others may be lost while their battle opens.</summary>
    [Fact]
    public void A_battle_that_ends_before_its_first_frame_has_nothing_to_put_away()
    {
        Prefab.Load(DefineScene.PrefabOf(DefineScene.CONST_INGAME_COOP)).Make().Destroy();
        HeadlessLoop.Advance();
        CheckErrors();
    }

    [Fact]
    public void Nobody_builds_without_a_ground()
    {
        MasterDataStore.Instance.GetStageData(MasterDataStore.Instance.GetQuestData(FirstQuest)!.stage_id)!.base_id = -1;
        AreErrorsExpected = true;
        Open();
        WaitFor(() => Screens.Shown.Contains("title"));
    }
}
