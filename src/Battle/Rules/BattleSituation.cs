/*
 * Reads the numbers of the running battle afresh on each access and keeps no copy, so a value may
 * change between two reads. CheckCommon picks one by trigger code and compares it with the
 * parameter; both the over and the under tests include equality.
 */
using Orvel.Masters;

namespace Orvel.InGame;

/// <summary>The numbers that conditions of skills, abilities and enemies compare.</summary>
public readonly struct BattleSituation(OrvelBattleMain battle)
{
    public int Turn => battle.TurnCount;

    public int HeightMeter => battle.LineManagerObj.GetNowOrvelHeightMeter();

    public int TrickPoints => battle.trickPlayControllerObj.GetTrickPlayTotalPoint();

    public int TrickCombo => battle.trickPlayControllerObj.GetTrickPlayComboCount();

    /// <summary>
    /// CheckCommon cuts this to whole seconds, so 9.9 seconds do not yet pass an over test of 10.
    /// </summary>
    public float Seconds => battle.uimanager.TurnTimeElapseTotal;

    public int PartyHpPercent => Percent(battle.PartyMembersManagerObj.GetNowHP(), battle.PartyMembersManagerObj.GetMaxHP());

    /// <summary>
    /// Multiplied as long before dividing, so large hit points don't overflow; the result rounds
    /// down, so 1 of 300 gives 0. A maximum below 1 counts as full.
    /// </summary>
    public static int Percent(int hp, int max) => max < 1 ? 100 : (int)(hp * 100L / max);

    /// <summary>Tests one of the conditions that everybody shares; none for another code.</summary>
    public bool? CheckCommon(int trigger, int param, int? turn = null, int moreCombo = 0) => trigger switch
    {
        CommonTrigger.BLOCKSOVER => (turn ?? Turn) >= param,
        CommonTrigger.BLOCKSUNDER => (turn ?? Turn) <= param,
        CommonTrigger.ORVELHIEGHTOVER => HeightMeter >= param,
        CommonTrigger.ORVELHIEGHTUNDER => HeightMeter <= param,
        CommonTrigger.TRICKPTOVER => TrickPoints >= param,
        CommonTrigger.TRICKPTUNDER => TrickPoints <= param,
        CommonTrigger.TRICKCOMBOOVER => TrickCombo + moreCombo >= param,
        CommonTrigger.TRICKCOMBOUNDER => TrickCombo + moreCombo <= param,
        CommonTrigger.ELAPSEDTIMEOVER => (int)Seconds >= param,
        CommonTrigger.ELAPSEDTIMEUNDER => (int)Seconds <= param,
        _ => null,
    };
}
