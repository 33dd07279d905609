/*
 * Removes every bad status from each receiver; the amount plays no part.
 */
namespace Orvel.InGame.Ability;

public sealed class BattleLogicAbilityObjectFullBadStatusRecovery(bool isForAll) : BattleLogicAbilityFlashObject(isForAll)
{
    public override void Give(PartyMemberCharaManager receiver, int amount) => receiver.badStatusEffectManagerObj.RemoveEffectAll();
}
