using Orvel.Game.Tests.Battle;
using Orvel.InGame;
using static Orvel.OutGame.FormationSet;

namespace Orvel.Game.Tests.OutGame;

public class DefeatHintTests : PartyTest
{
    private const int DrummerQuest = 11000120, Lightning = 3, Drum = 4, Attribute = 17, Level = 18;

    /// <summary>The party has somebody of the right attribute, so that hint is never of use.</summary>
    [Theory]
    [InlineData(5, Level)]
    [InlineData(19, Lightning, Drum, Level)]
    [InlineData(30, Lightning, Drum)]
    public void A_hint_tells_what_would_have_helped(int level, params int[] expected)
    {
        var quest = MasterDataStore.Instance.GetQuestData(DrummerQuest)!;
        var party = FormationSlotData.CalculatSlotDatas(BattleParty.AtLevel(level), null);

        var heard = Enumerable.Range(0, 100).Select(_ => DefeatHints.Choose([Drum, Lightning, Attribute, Level], quest, party)).Distinct();

        Assert.Equal(expected, heard.OfType<int>().Order());
    }
}
