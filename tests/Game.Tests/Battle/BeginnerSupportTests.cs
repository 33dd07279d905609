/*
 * Checks how many points the beginner support gives for falling blocks, clean turns and lost
 * health. Each test first calls Prepare, which puts a master row with known values in place and
 * has the manager read it; then it reports events and compares the total.
 */
using Orvel.InGame;
using Orvel.Masters;

namespace Orvel.Game.Tests.Battle;

/// <summary>A gauge fills for those who have a hard time.</summary>
public sealed class BeginnerSupportTests : FightersTest
{
    private BeginnerSupportManager Support => Battle.BeginnerSupportManagerObj;

    /// <summary>Each letter is a turn in which blocks Fall or all stay Clean.</summary>
    [Theory]
    [InlineData("FFFF", 1 + 2 + 3 + 3)]
    [InlineData("CC", 4 + 4)]
    [InlineData("FCCF", 1 + 0 + 4 + 1)]
    public void Rows_of_falls_help_more(string turns, int points)
    {
        Prepare();
        foreach (var turn in turns)
        {
            Support.ResetByTurn();
            // Two falls are reported, yet a first F turn is worth 1: only one fall counts until
            // the next ResetByTurn.
            for (var falls = turn == 'F' ? 2 : 0; falls > 0; falls--)
                Support.AddPoint_ByFallBlock();
            Support.AddPoint_ByBlockSetOK();
        }
        Assert.Equal(points, Support.TotalPoint);
    }

    [Fact]
    public void A_block_that_is_lost_helps()
    {
        Prepare();
        Drop(3);
        Assert.Equal(1, Support.TotalPoint);
    }

    /// <summary>
    /// From 50 to 45 nothing is passed, so the first limit lies between 60 and 50; from 45 to 35
    /// only the second is, worth 11.
    /// </summary>
    [Theory]
    [InlineData(60, 15, 10 + 11 + 12 + 13)]
    [InlineData(50, 45, 0)]
    [InlineData(45, 35, 11)]
    public void Every_limit_that_the_hit_points_pass_helps(int before, int after, int points)
    {
        Prepare();
        Party.SetHPDirect(Party.GetMaxHP() * before / 100);
        Party.DamageHP(Party.GetNowHP() - Party.GetMaxHP() * after / 100, PartyMembersManager.DAMAGEEFFECTTYPE_ENEMYATTACKDAMAGE);
        Support.AddPoint_ByHPDown();
        Assert.Equal(points, Support.TotalPoint);
    }

    private void Prepare()
    {
        MasterDataStore.Instance.Put(new _SD_BeginnerSupportMaster
        {
            ID = 1, block1fall = [1], block2fall = [2], block3fall = [3], block_ok = [4], hpdown1 = [10], hpdown2 = [11], hpdown3 = [12], hpdown4 = [13],
        });
        Support.SettingData();
    }
}
