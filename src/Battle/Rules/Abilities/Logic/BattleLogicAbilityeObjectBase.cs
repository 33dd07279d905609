using Orvel.InGame.Common;

namespace Orvel.InGame.Ability;

/// <summary>What an ability's effect does at once. The base does nothing: such effects only change numbers.</summary>
public class BattleLogicAbilityeObjectBase : BattleLogicObjectTemplate<int>
{
    /// <summary>It acts when it takes hold, and again at the end of every turn.</summary>
    public virtual bool IsFlashEffect => false;

    /// <summary>Who gets something, when this member's ability acts.</summary>
    public virtual IEnumerable<PartyMemberCharaManager> ReceiversOf(PartyMemberCharaManager owner) => [];

    public virtual int AmountOf(PartyMemberCharaManager owner, AbilityEffectWork work) => work.effect_param;

    public virtual void Give(PartyMemberCharaManager receiver, int amount) { }

    /// <summary>The same for an enemy's ability, which only reaches itself.</summary>
    public virtual void Give(EnemyManager enemy, AbilityEffectWork work) { }
}
