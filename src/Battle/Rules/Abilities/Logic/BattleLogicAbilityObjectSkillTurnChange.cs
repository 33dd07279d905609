/*
 * Passes the amount on negated, so an effect of 2 adds -2 turns.
 */
namespace Orvel.InGame.Ability;

/// <summary>Charges skills.</summary>
public sealed class BattleLogicAbilityObjectSkillTurnChange(bool isForAll) : BattleLogicAbilityFlashObject(isForAll)
{
    public override void Give(PartyMemberCharaManager receiver, int amount) => receiver.AddSkillTurn(-amount);
}
