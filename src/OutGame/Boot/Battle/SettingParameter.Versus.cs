using Orvel.Messages;

namespace Orvel.Game;

public static partial class SettingParameter
{
    /// <summary>What only battles between players use.</summary>
    public static partial class FromOutGameParamator
    {
        public static bool isMatchMode { get; set; }

        /// <summary>Who the computer is where it plays the opponent: idle, searching by physics, or in its test setting.</summary>
        public static bool isIdleAI { get; set; }

        /// <inheritdoc cref="isIdleAI"/>
        public static bool isPhysicsSimAI { get; set; }

        /// <inheritdoc cref="isIdleAI"/>
        public static bool isTestAI { get; set; }

        public static int physicsSim_speed { get; set; } = 24;

        public static int physicsSim_trial { get; set; } = 16;

        public static float physicsSim_duration { get; set; } = 1.5f;

        public static bool physicsSim_displayCount { get; set; }

        public static bool physicsSim_displayOrvel { get; set; }

        public static bool physicsSim_displayResult { get; set; }

        public static bool isPrivateRoom { get; set; }

        /// <summary>This player hosts the friend room.</summary>
        public static bool isHost { get; set; }

        /// <summary>This player was the room's host when the battle was set up.</summary>
        public static bool isInitialHost { get; set; }

        public static MatchType matchType { get; set; }

        public static GetRankMatchLogResult? getRankMatchLogResult { get; set; }

        public static MatchSide? matchMyself { get; set; }

        public static MatchSide? matchOpponent { get; set; }

        /// <summary>The key by which this player is known in the battle.</summary>
        public static string questMainPlayerKey { get; set; } = "";

        public static long coopBattleLogID { get; set; }

        /// <summary>The four of a co-op battle, in the same order for everybody.</summary>
        public static MultiPlayPlayerFormation[] coopSeats { get; set; } = [];

        /// <summary>This player's place among them.</summary>
        public static int coopPlayerNumber { get; set; }

        /// <summary>Where a co-op party meets again after the battle.</summary>
        public static string coopWaitingRoomId { get; set; } = "";

        public static long coopWaitingHostId { get; set; }
    }
}
