using Orvel.Masters;
using static Orvel.InGame.FieldStatusManager.FieldStatus;

namespace Orvel.Game.Tests.Battle;

/// <summary>How long statuses last.</summary>
public sealed class FieldStatusTests : FightersTest
{
    private const int Turns = 3;

    [Fact]
    public void SkillsStrengthenAsManyStrikesAsTheySay()
    {
        Begin(BossQuest);
        Leader.ChargeSkill(int.MaxValue);
        WaitFor(() => !Party.isSPGaugeMove());
        Battle.OnActiveSkillUse(Leader.manageNum);
        WaitFor(() => IsPlayersTurn && Statuses.IsUnder(Leader, FIELDSTATUS_ATTACKUP));
        var strikes = 0;
        for (; Statuses.IsUnder(Leader, FIELDSTATUS_ATTACKUP); strikes++)
            Drop();
        Assert.Equal(Turns, strikes);
    }

    [Fact]
    public void NextWaveIsFreeOfWhatStruckTheLast()
    {
        Place(FIELDSTATUS_ATTACKUP, 1000, EffectTarget.CHARAALL, Turns);
        Place(FIELDSTATUS_NEWBUFF_TAKEDAMAGEUP, 1000, EffectTarget.ENEMYALL, Turns);
        Place(FIELDSTATUS_NEWBUFF_DAMAGEUP, 1000, EffectTarget.SELF, Turns);
        Statuses.WaveClearRemoveFieldStatus();
        Assert.Equal([FIELDSTATUS_ATTACKUP], Statuses.FieldStatusList.Select(static x => x.StatusType));
    }

    [Fact]
    public void EndOfAStatusIsToldOnce()
    {
        var told = 0;
        Statuses.AddRemoveEvent(Place(FIELDSTATUS_ATTACKUP, 1000, EffectTarget.CHARAALL, Turns), () => told++);
        Statuses.SetContinueReset();
        Statuses.ClearedReset();
        Assert.Equal(1, told);
    }
}
