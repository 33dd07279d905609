using static Orvel.Masters.abilityeffectmaster_type_DEFINE;

namespace Orvel.InGame;

/// <summary>
/// The effect types that change one number: always by the same, for the member or the whole party, or growing with what the
/// battle has reached. Growing ones that hold for the party have the next code.
/// </summary>
internal sealed record AbilityModifier(int Flat, int FlatForParty, int Blocks, int TrickPoints, int Seconds, int Height, int Combo)
{
    public static readonly AbilityModifier
        Attack = new(ATTACKUPRATIO, ATTACKUPRATIO_PT, BLOCK_UP_ATTACK_UP, TRICKPOINT_UP_ATTACK_UP, ELAPSEDTIME_UP_ATTACK_UP, ORVELHIEGHT_UP_ATTACK_UP, TRICKCOMBO_UP_ATTACK_UP),
        TrickAttack = new(TRICKATTACKUPRATIO, TRICKATTACKUPRATIO_PT, BLOCK_UP_TRICKATTACK_UP, TRICKPOINT_UP_TRICKATTACK_UP, ELAPSEDTIME_UP_TRICKATTACK_UP, ORVELHIEGHT_UP_TRICKATTACK_UP, TRICKCOMBO_UP_TRICKATTACK_UP),
        Damage = new(DAMAGE_UP, DAMAGE_UP_PT, BLOCK_UP_DAMAGE_UP, TRICKPOINT_UP_DAMAGE_UP, ELAPSEDTIME_UP_DAMAGE_UP, ORVELHIEGHT_UP_DAMAGE_UP, TRICKCOMBO_UP_DAMAGE_UP),
        TakenDamage = new(TAKEN_DAMAGE_DOWN, TAKEN_DAMAGE_DOWN_PT, BLOCK_UP_TAKEN_DAMAGE_UP, TRICKPOINT_UP_TAKEN_DAMAGE_UP, ELAPSEDTIME_UP_TAKEN_DAMAGE_UP, ORVELHIEGHT_UP_TAKEN_DAMAGE_UP, TRICKCOMBO_UP_TAKEN_DAMAGE_UP),
        MaxHp = new(MAXHP_UP, MAXHP_UP_PT, NONE, NONE, NONE, NONE, NONE);
}
