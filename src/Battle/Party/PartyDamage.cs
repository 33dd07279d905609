using static Orvel.InGame.PartyMembersManager;

namespace Orvel.InGame;

/// <summary>One damage of the party, as it is shown.</summary>
internal sealed record PartyDamage(int Amount, int Type, int BadStatusType, IReadOnlyDictionary<int, int> ByMember, int TextType, bool IsFear)
{
    /// <summary>An ailment hurts those who have it.</summary>
    public bool IsAilment => Type == DAMAGEEFFECTTYPE_SLIPDAMAGE;

    /// <summary>A confused party has struck itself.</summary>
    public bool IsReflected => Type is DAMAGEEFFECTTYPE_REFRECTSKILLDAMAGE or DAMAGEEFFECTTYPE_REFRECTNORMALATTACKDAMAGE;
}
