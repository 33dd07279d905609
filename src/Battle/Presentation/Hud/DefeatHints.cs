using Orvel.Engine;
using Orvel.Game;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Chooses a hint for a party that was beaten, and knows where the player can follow it.</summary>
public static class DefeatHints
{
    private const int Attribute = 17, Level = 18, Equipment = 19;

    /// <summary>The screen that a hint about growth leads to.</summary>
    public static MISSION_GOTO ScreenOf(int hint) => hint switch
    {
        Attribute => MISSION_GOTO.FORMATION,
        Level => MISSION_GOTO.BUILD_UP,
        Equipment => MISSION_GOTO.EQUIPMENT_POWERUP,
        _ => MISSION_GOTO.NONE,
    };

    /// <summary>One of the quest's hints, each as likely as the others; none where it has none.</summary>
    public static int? Choose(int quest)
    {
        var masters = MasterDataStore.Instance;
        if (Array.Find(masters.GetAllQuestAdvice(), x => x.quest_master_id == quest) is not { } advice)
            return null;
        var hints = Array.FindAll(masters.GetAllQuestAdviceLottery(), x => x.quest_advice_master_id == advice.ID);
        return hints.Length == 0 ? null : hints[RandomSource.Shared.Next(0, hints.Length)].defeat_tips_id;
    }
}
