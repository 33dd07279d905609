/*
 * Checks how fire, ice, locks, stickiness and turns act on one block, and what happens when
 * changed blocks touch others. The state tests take a block from the battle's pool with Make and
 * change it directly, without dropping it; the last test plays real drops in a boss battle.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What skills and disturbances make of a block, and how blocks so changed meet others.</summary>
public sealed class BlockStateTests : FightersTest
{
    private const int Wood = 5, Soil = 6;

    private OrvelObject _block = null!;

    [Theory]
    [InlineData("ice puts out fire", "fire ice", false, true)]
    [InlineData("fire melts ice", "ice fire", true, false)]
    [InlineData("nothing changes a locked block", "lock ice fire", false, false)]
    [InlineData("nor one that sticks", "stick fire ice", false, false)]
    [InlineData("nor one that will lock in the air", "air ice fire", false, false)]
    [InlineData("a lock ends both", "fire lock", false, false)]
    [InlineData("a turn melts ice of one turn", "ice turn", false, false)]
    public void States_meet(string what, string deeds, bool burns, bool isFrozen)
    {
        _block = Make(Wood);
        foreach (var deed in deeds.Split(' '))
            Do(deed);
        // Compared as a pair inside Assert.True, so that a failure shows the sentence of the case.
        Assert.True((burns, isFrozen) == (_block.isOnFire, _block.isFreeze), what);
    }

    /// <summary>
    /// The block is soil and is touched by wood. It locks with 0 and with 5, the attribute of the
    /// block it meets, but not with 6, which is only its own.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(Wood, true)]
    [InlineData(Soil, false)]
    public void Locks_in_the_air_at_its_attribute(int attribute, bool isLocked)
    {
        _block = Make(Soil);
        _block.SetAerialRock(attribute);
        _block.OnCollisionEnter2DEx(Make(Wood).Object, null, default);
        Assert.Equal(isLocked, _block.isRock);
    }

    [Fact]
    public void A_burning_block_takes_the_falling_one_along()
    {
        Renew();
        Begin(BossQuest, level: 1);
        Drop();
        var burning = Blocks.SpawnorvelObjects.OfType<OrvelObject>().First();
        burning.SetOnFire(3, damage: 100, Battle);
        var falling = Blocks.GeneOrvelObject!;
        var hp = Party.GetNowHP();
        Battle.OrvelBattleTouchManagerObj.Drop(falling);
        // Health is read once the burning block is gone: two blocks vanish, but the damage of 100
        // is taken once.
        WaitFor(() => !Blocks.SpawnorvelObjects.Contains(burning));
        Assert.DoesNotContain(falling, Blocks.SpawnorvelObjects);
        Assert.Equal(hp - 100, Party.GetNowHP());
        WaitFor(() => IsPlayersTurn);
    }

    private void Do(string deed)
    {
        switch (deed)
        {
            case "ice": _block.SetFreeze(1); break;
            case "fire": _block.SetOnFire(2, 0, Battle); break;
            case "lock": _block.SetRock(); break;
            case "air": _block.SetAerialRock(0); break;
            case "stick": _block.SetAdhesiveBlock(2); break;
            // Any other word counts as a turn, also a misspelled one.
            default: _block.TurnUpdate(); break;
        }
    }

    private OrvelObject Make(int attribute) => Blocks.BlockPool.Get(Blocks.SpawnSetDatas_ForLoad.SpawnSetList[0].Blocks.OfType<OrvelObject>().First(x => x.attribute == attribute));
}
