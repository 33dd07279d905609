namespace Orvel.InGame;

/// <summary>One damage of the party, as it is shown.</summary>
internal sealed record PartyDamage(int Amount, int Type, int BadStatusType, IReadOnlyDictionary<int, int> ByMember, int TextType, bool IsFear);
