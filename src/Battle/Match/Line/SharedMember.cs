using MessagePack;

namespace Orvel.InGame;

/// <summary>A member of a party as the other side sees it.</summary>
/// <param name="Charge">Of its skill, in percent.</param>
/// <param name="Conditions">A bit for each icon of what helps and harms it.</param>
[MessagePackObject]
public readonly record struct SharedMember([property: Key(0)] int Charge, [property: Key(1)] int Conditions)
{
    public static SharedMember Of(PartyMemberCharaManager member) => new(
        member.GetSpecialAttackCountMax() is > 0 and var full ? member.specialAttackCount * 100 / full : 0,
        member.Conditions.Index().Sum(static x => x.Item ? 1 << x.Index : 0));

    public bool Has(int icon) => (Conditions & (1 << icon)) != 0;
}
