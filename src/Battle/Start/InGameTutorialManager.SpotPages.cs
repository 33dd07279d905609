using static Orvel.Game.DefinePaths;

namespace Orvel.InGame;

public sealed partial class InGameTutorialManager
{
    /// <summary>What is shown before the first block of a quest.</summary>
    private static readonly Dictionary<int, (bool IsDialog, string Name)[]> SpotPages = new()
    {
        [SPOTTUTORIAL_QUEST_ID_1] =
        [
            (false, INGAME_TUTORIAL_NaviMessage_Spot1),
            (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_5),
            (false, INGAME_TUTORIAL_NaviMessage_Spot1_2),
        ],
        [SPOTTUTORIAL_QUEST_ID_2] =
        [
            (false, INGAME_TUTORIAL_NaviMessage_Spot2),
            (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_4),
            (false, INGAME_TUTORIAL_NaviMessage_Spot2_2),
        ],
    };

    /// <summary>What the messages say aloud.</summary>
    private static readonly Dictionary<int, (int Character, int Voice)[]> SpotVoices = new()
    {
        [SPOTTUTORIAL_QUEST_ID_1] = [(10100400, 3110), (11900100, 4160)],
        [SPOTTUTORIAL_QUEST_ID_2] = [(11900100, 4090), (10100400, 4120)],
    };
}
