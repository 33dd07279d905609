namespace Orvel.InGame;

/// <summary>
/// Chance that every client of a battle draws alike: a function of the seed table, the turn and the attack line. Nothing is
/// used up, so the same question in the same turn has the same answer.
/// </summary>
public abstract partial class OrvelBattleMain
{
    private const int StepPerTurn = 77, StepPerMeter = 7;
    private const int Scale = 10000;

    /// <summary>An integer from the first up to, but not, the second.</summary>
    public int RandamRangeForMultiInt(int min, int max, int seed, int turnCountOffset = 0, bool isHeightFactorIgnored = false)
    {
        var drawn = DrawSeed(seed, turnCountOffset, isHeightFactorIgnored);
        return Math.Clamp(min + (int)((long)drawn * (max - min) / Scale), min, Math.Max(min, max - 1));
    }

    /// <summary>A number between the two, both included.</summary>
    public float RandamRangeForMultiFloat(float min, float max, int seed) => (max - min) * DrawSeed(seed, 0, false) / Scale + min;

    public int SkillEffect_TargetTypeEnemyChoice() =>
        EnemysManagerObj.GetEnemyByManageNum(m_SkillAttackTarget) is { } enemy && enemy.GetNowHP() > 0 ? m_SkillAttackTarget : -1;

    /// <summary>The graphic id of a member whom chance picks, or of the one so many places after him; 0 without a party.</summary>
    public int GetPartyRandomGraID(int offsetseed, int placesAfter = 0)
    {
        var party = PartyMembersManagerObj.partyCharas;
        return party.Count == 0 ? 0 : party[(RandamRangeForMultiInt(0, party.Count, offsetseed) + placesAfter) % party.Count].GetCharaSDData?.gra_id ?? 0;
    }

    /// <summary>What the members' abilities make of trick points; 1 changes nothing.</summary>
    public float GetTrickPointUpPerAll() => (Scale + PartyMembersManagerObj.partyCharas.Sum(static x => x.abilityEffectManagerObj.GetTrickPointUpPer(false))) / (float)Scale;

    private int DrawSeed(int seed, int turnCountOffset, bool isHeightFactorIgnored)
    {
        var key = seed + (TurnCount + turnCountOffset) * StepPerTurn;
        if (!isHeightFactorIgnored)
            key += StepPerMeter * LineManagerObj.GetHeightMeter_Attack();
        var table = blockController.GetRandomSeedTable();
        return table[(int)((uint)key % (uint)table.Count)] % (Scale + 1);
    }
}
