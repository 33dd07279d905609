/*
 * Carries one enemy's state within a turn record; GetStatusForLog supplies it, and the record
 * files it by running number.
 */
namespace Orvel.InGame;

public sealed partial class OrvelObjectLogManager
{
    public sealed class EnemyLogData
    {
        public int manageNum { get; set; }
        public int hp { get; set; }
        public int turnNum { get; set; }
        public int attackCount { get; set; }
        public Dictionary<string, AbilityEffectWork> abilityStackWark { get; set; } = [];
    }
}
