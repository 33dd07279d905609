namespace Orvel.Game;

public sealed partial class Tutorial
{
    /// <summary>The steps of the guided first play, in order.</summary>
    public enum PROGRESS_STEP
    {
        NONE = 0,
        SCENARIO_1ST = 1,
        SELECT_HERO = 2,
        SCENARIO_2ND = 3,
        BATTLE_1ST = 4,
        SCENARIO_3RD = 5,
        BATTLE_2ND = 6,
        SCENARIO_4TH = 7,
        LOGIN_BONUS = 8,
        SCENE_HOME = 9,
        SCENE_MISSION = 10,
        SCENE_QUEST = 11,

        /// <summary>The first play is over.</summary>
        NO_TUTORIAL = 12,

        MAX = 13,
    }
}
