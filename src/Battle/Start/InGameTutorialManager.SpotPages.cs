namespace Orvel.InGame;

public sealed partial class InGameTutorialManager
{
    /// <summary>What is shown before the first block of a quest.</summary>
    private static readonly Dictionary<int, (bool IsDialog, string Name)[]> SpotPages = new()
    {
        [SPOTTUTORIAL_QUEST_ID_1] =
        [
            (false, "Tutorial_NaviMessage05"),
            (true, "DialogInGame_Tutorial_Ruleexplanation_05"),
            (false, "Tutorial_NaviMessage05_2"),
        ],
        [SPOTTUTORIAL_QUEST_ID_2] =
        [
            (false, "Tutorial_NaviMessage06"),
            (true, "DialogInGame_Tutorial_Ruleexplanation_04"),
            (false, "Tutorial_NaviMessage06_2"),
        ],
    };

    /// <summary>What the messages say aloud.</summary>
    private static readonly Dictionary<int, (int Character, int Voice)[]> SpotVoices = new()
    {
        [SPOTTUTORIAL_QUEST_ID_1] = [(10100400, 3110), (11900100, 4160)],
        [SPOTTUTORIAL_QUEST_ID_2] = [(11900100, 4090), (10100400, 4120)],
    };
}
