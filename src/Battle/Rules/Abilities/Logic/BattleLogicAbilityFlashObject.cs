namespace Orvel.InGame.Ability;

/// <summary>Gives something to the ability's owner, or to everybody.</summary>
public abstract class BattleLogicAbilityFlashObject(bool isForAll) : BattleLogicAbilityeObjectBase
{
    protected bool IsForAll => isForAll;

    public override bool IsFlashEffect => true;

    public override IEnumerable<PartyMemberCharaManager> ReceiversOf(PartyMemberCharaManager owner) => isForAll ? owner.parentManager.partyCharas : [owner];
}
