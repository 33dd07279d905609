/*
 * Carries one party member's state within a turn record, with skill and special attack counters
 * and the effects at work.
 */
namespace Orvel.InGame;

public sealed partial class OrvelObjectLogManager
{
    public sealed class PartyLogData
    {
        /// <summary>
        /// Has to be unique in the party: AddSavePositionLog makes it the key, and ToDictionary
        /// throws on a duplicate.
        /// </summary>
        public int manageNum { get; set; }
        public int skillTurnNum { get; set; }
        public int skillUseTurn { get; set; }
        public int skillUseCount { get; set; }
        public int specialAttackCount { get; set; }
        public int specialAttackUseCount { get; set; }
        public Dictionary<string, AbilityEffectWork> abilityStackWark { get; set; } = [];
        public Dictionary<int, BadStatusEffectWork> badstatusStackWark { get; set; } = [];
    }
}
