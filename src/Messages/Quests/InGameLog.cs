namespace Orvel.Messages;

/// <summary>The figures of one player's battle.</summary>
/// <param name="wave_life">The party's hit points at the end.</param>
/// <param name="max_height">In metres.</param>
/// <param name="max_trick">Trick points in all, not a maximum.</param>
/// <param name="max_block">Blocks dropped in all.</param>
/// <param name="block_drop">Blocks that fell off the stack.</param>
/// <param name="block_damage">Hit points lost through them.</param>
public sealed record InGameLog(
    int wave_life = 0,
    int max_height = 0,
    int max_trick = 0,
    int max_combo = 0,
    int max_block = 0,
    int max_damage = 0,
    int block_drop = 0,
    int block_damage = 0,
    int total_power = 0,
    int total_damage = 0,
    int total_attack_damage = 0,
    int total_skill_damage = 0,
    int total_ability_damage = 0,
    int attack_count = 0,
    int trick_count = 0,
    int trick_balance_count = 0,
    int trick_fit_count = 0,
    int hexa_support_count = 0,
    int max_hp = 0,
    int total_recovery_hp = 0,
    int total_damage_received = 0,
    ValueList<InGameLogUseSkills>? use_skills = null) : Message;
