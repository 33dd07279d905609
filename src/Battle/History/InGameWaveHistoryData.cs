/*
 * Holds the counters of one player for a wave, and gathers several waves into a total through Add.
 * Add treats its values in three ways: it sums amounts, keeps the greater of two maxima, and takes
 * over the latest state. Waves therefore have to be added in the order in which they were played.
 */
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>What one player has done in one wave, or in the whole battle.</summary>
public sealed class InGameWaveHistoryData
{
    public int clear { get; set; }
    public int wave { get; set; }

    /// <summary>Since the beginning of the battle, in 1/10000 seconds.</summary>
    public int play_time { get; set; }
    public int wave_life { get; set; }
    public int wave_trick_point { get; set; }
    public int attack_count { get; set; }
    public int total_damage { get; set; }
    public int total_attack_damage { get; set; }
    public int total_skill_damage { get; set; }
    public int total_ability_damage { get; set; }
    public int max_damage { get; set; }
    public int take_dmage { get; set; }
    public int max_take_dmage { get; set; }
    public int block_drop { get; set; }
    public int block_dmage { get; set; }

    /// <summary>
    /// From here down to mission_ids the values stay as they are when Add runs.
    /// </summary>
    public int total_recovery_hp { get; set; }
    public int trick_count { get; set; }
    public int trick_balance_count { get; set; }
    public int trick_fit_count { get; set; }
    public int hexa_count { get; set; }
    public int max_height { get; set; }
    public int max_trick { get; set; }
    public int max_combo { get; set; }
    public int max_block { get; set; }
    public List<int>? mission_ids { get; set; }

    public List<InGameLogUseSkills> use_skills { get; } = [];

    /// <summary>Takes a wave into the total; time and life are those of the last one.</summary>
    public void Add(InGameWaveHistoryData other)
    {
        (clear, play_time, wave_life) = (other.clear, other.play_time, other.wave_life);
        // Amounts are summed, unlike play_time above, which already runs from the start of the
        // battle: after waves ending at 600000 and 900000 the total is 900000, or 90 seconds, not
        // 150.
        wave_trick_point += other.wave_trick_point;
        attack_count += other.attack_count;
        total_damage += other.total_damage;
        total_attack_damage += other.total_attack_damage;
        total_skill_damage += other.total_skill_damage;
        total_ability_damage += other.total_ability_damage;
        take_dmage += other.take_dmage;
        block_drop += other.block_drop;
        block_dmage += other.block_dmage;
        // A peak is not a sum: 120 in one wave and 90 in the next leave 120.
        max_damage = Math.Max(max_damage, other.max_damage);
        max_take_dmage = Math.Max(max_take_dmage, other.max_take_dmage);
        // Appends behind the earlier waves, keeping order and repetitions.
        use_skills.AddRange(other.use_skills);
    }
}
