using Orvel.Messages;

namespace Orvel.OutGame;

public static partial class SettingParameter
{
    /// <summary>What only matches use.</summary>
    public sealed partial record FromOutGameParamator
    {
        public MatchType matchType { get; init; }

        public MatchSide? matchMyself { get; init; }

        public MatchSide? matchOpponent { get; init; }

        public GetRankMatchLogResult? getRankMatchLogResult { get; init; }

        public bool isMatchMode => matchMyself != null;

        /// <summary>The match is played in a friend's room, to which both go back.</summary>
        public bool isPrivateRoom { get; init; }

        /// <summary>This player was the room's host when the battle was set up: he is the match's player 1.</summary>
        public bool isInitialHost { get; init; }

        public bool isHost => isPrivateRoom && isInitialHost;

        /// <summary>The key by which this player is known in the battle.</summary>
        public string questMainPlayerKey { get; init; } = "";

        /// <summary>The computer plays the opponent: it searches by physics, or only holds its block.</summary>
        public bool isPhysicsSimAI { get; init; }

        /// <inheritdoc cref="isPhysicsSimAI"/>
        public bool isIdleAI { get; init; }

        /// <summary>The computer plays as the settings below say, whatever the player's rank.</summary>
        public bool isTestAI { get; init; }

        /// <summary>Steps of a trial in each frame.</summary>
        public int physicsSim_speed { get; init; } = 24;

        public int physicsSim_trial { get; init; } = 16;

        /// <summary>Seconds for a block.</summary>
        public float physicsSim_duration { get; init; } = 1.5f;

        public bool physicsSim_displayCount { get; init; }

        public bool physicsSim_displayOrvel { get; init; }

        public bool physicsSim_displayResult { get; init; }
    }
}
