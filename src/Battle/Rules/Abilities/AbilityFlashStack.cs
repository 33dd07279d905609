using Orvel.InGame.Ability;

namespace Orvel.InGame;

/// <summary>Collects what abilities give during one attack, so that everybody gets each kind once, as a sum.</summary>
public sealed class AbilityFlashStack
{
    private readonly Dictionary<(PartyMemberCharaManager Receiver, BattleLogicAbilityeObjectBase Logic), int> _amounts = [];

    public void Add(PartyMemberCharaManager owner, AbilityEffectWork work, BattleLogicAbilityeObjectBase logic)
    {
        foreach (var receiver in logic.ReceiversOf(owner))
            _amounts[(receiver, logic)] = _amounts.GetValueOrDefault((receiver, logic)) + logic.AmountOf(owner, work);
    }

    public void GiveAll()
    {
        foreach (var ((receiver, logic), amount) in _amounts)
            logic.Give(receiver, amount);
    }
}
