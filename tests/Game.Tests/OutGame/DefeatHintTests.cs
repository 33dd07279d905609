/*
 * Draws 200 times, so that each of the quest's four hints turns up despite chance.
 */
using Orvel.InGame;

namespace Orvel.Game.Tests.OutGame;

public class DefeatHintTests : PartyTest
{
    private const int DrummerQuest = 11000120;

    [Fact]
    public void Each_hint_of_a_quest_is_told() =>
        Assert.Equal([3, 4, 17, 18], Enumerable.Range(0, 200).Select(static _ => DefeatHints.Choose(DrummerQuest)).Distinct().OfType<int>().Order());
}
