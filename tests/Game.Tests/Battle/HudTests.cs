using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

/// <summary>What stands around the tower while the player builds.</summary>
public sealed class HudTests : BattleTest
{
    [Fact]
    public void A_boss_quest_shows_the_damage_done_so_far()
    {
        Begin(BossQuest);
        Assert.Equal("0", Shown);
        while (Battle.TotalDamage < 1000)
            Drop();
        Assert.Equal($"{Battle.TotalDamage:#,0}", Shown);
    }

    private static string Shown => Scenes.Find<TotalDamageDisplayer>()!.damageText.Text;
}
