/*
 * Gives the amount to the battle as trick points, whoever receives it.
 */
namespace Orvel.InGame.Ability;

public sealed class BattleLogicAbilityObjectTrickPointAdd() : BattleLogicAbilityFlashObject(isForAll: false)
{
    public override void Give(PartyMemberCharaManager receiver, int amount) => OrvelBattleMainObj.GiveTrickPoints(amount);
}
