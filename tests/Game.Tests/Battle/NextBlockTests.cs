/*
 * Drops blocks turn by turn and compares the held block with the one announced before, or with the
 * change that a field status asks for. DropAndRecover refills both sides after each turn to keep
 * the battle going, while the continue test uses plain drops because it needs a defeat.
 */
using Orvel.InGame;
using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager;

namespace Orvel.Game.Tests.Battle;

/// <summary>Which block comes, and what is told of it beforehand.</summary>
public sealed class NextBlockTests : FightersTest
{
    private const int Nuts = 1, WindOnly = 16, ThunderOnly = 17, Thunder = 2;

    private OrvelObject Held => Blocks.GeneOrvelObject!;

    [Fact]
    public void The_view_shows_what_comes_next()
    {
        for (var turn = 0; turn < 4; turn++)
        {
            var announced = Blocks.NextBlockObj!.Object.Name;
            DropAndRecover();
            Assert.Equal(announced, Held.Object.Name);
        }
    }

    [Fact]
    public void An_enemy_puts_another_block_in_its_place()
    {
        // With turns at 1 the first drop brings a block from the Nuts set, and the second one is
        // back to the normal spawn type.
        Place(FieldStatus.FIELDSTATUS_BLOCKCHANGE, Nuts, EffectTarget.PLAYER, turns: 1);
        DropAndRecover();
        Assert.Contains(Held.Object.Name, Blocks.SpawnSetDatas_ForLoad.SpawnSetList[Nuts].Blocks.Select(static x => x?.Object.Name));
        Assert.True(Held.Object.IsActive);
        DropAndRecover();
        Assert.Equal(OrvelBattleBlockController.BLOCK_SPAWNTYPE_NORMAL, Held.spawnType);
    }

    [Fact]
    public void A_skill_keeps_the_attribute_for_its_turns()
    {
        Place(FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE, ThunderOnly, EffectTarget.CHARAALL, turns: 3);
        var kinds = new List<int>();
        for (var turn = 0; turn < 4; turn++)
        {
            DropAndRecover();
            kinds.Add(Held.spawnType);
            Assert.True(Held.spawnType == OrvelBattleBlockController.BLOCK_SPAWNTYPE_NORMAL || Held.attribute == Thunder);
        }
        // Only the first and last of the four drops are pinned; between them a block may be normal
        // or carry the attribute, so the exact turn of the change back is left open.
        Assert.Equal((OrvelBattleBlockController.BLOCK_SPAWNTYPE_ActiveSkillChange, OrvelBattleBlockController.BLOCK_SPAWNTYPE_NORMAL), (kinds[0], kinds[^1]));
    }

    /// <summary>A continue lifts all statuses, and with them the attribute that the announced block had.</summary>
    [Fact]
    public void A_continue_announces_another_block_when_it_frees_the_attribute()
    {
        Place(FieldStatus.FIELDSTATUS_BLOCKCHANGE_ATTRIBUTE, WindOnly, EffectTarget.CHARAALL, turns: 20);
        DropAndRecover();
        // With one hit point left, a block lost beside the ground is enough for defeat.
        Party.SetHPDirect(1);
        while (!Battle.isSettled)
            Drop(3);
        WaitFor(() => Battle.uimanager.isLoseUIView);
        Battle.SetContinue();
        // Read after SetContinue, which may swap the announced block, and before the wait, during
        // which that block becomes the held one.
        var announced = Blocks.NextBlockObj!.Object.Name;
        WaitFor(() => IsPlayersTurn);
        Assert.Equal(announced, Held.Object.Name);
    }

    private void DropAndRecover()
    {
        Drop();
        Party.SetHPDirect(Party.GetMaxHP());
        Enemy.RecoverHP(int.MaxValue);
    }
}
