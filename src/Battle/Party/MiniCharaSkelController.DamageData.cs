namespace Orvel.InGame;

public sealed partial class MiniCharaSkelController
{
    /// <summary>One member's part in a strike.</summary>
    public sealed class DamageData
    {
        public int damage { get; set; }

        /// <summary>Strong, weak or neither: a type of damage text.</summary>
        public int type { get; init; }
        public bool isSPAttack { get; init; }

        /// <summary>Part of the strike of all members, when the goal line is reached.</summary>
        public bool isGoalTurnDamage { get; init; }

        /// <summary>How many strike before.</summary>
        public int attackcount { get; set; }
        public required EnemyManager target { get; init; }
        public required PartyMemberCharaManager attacker { get; init; }
        public int charamanageid => attacker.manageNum;

        /// <summary>Of the whole strike.</summary>
        public int totalDamage { get; set; }
        public int totalTrickDamage { get; set; }
        public int totalOverKillDamage { get; set; }
        public int totalDamageTextType { get; set; }
    }
}
