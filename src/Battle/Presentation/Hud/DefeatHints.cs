using Orvel.Engine;
using Orvel.Masters;
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.InGame;

/// <summary>Chooses the hint that would have helped a party that was beaten, and knows where the player can follow it.</summary>
public static class DefeatHints
{
    private const int Attribute = 17, Level = 18, Equipment = 19;

    /// <summary>A grade up to which a step brings much for little.</summary>
    private const int LowGrade = 3;

    /// <summary>The screen that a hint about growth leads to.</summary>
    public static MISSION_GOTO ScreenOf(int hint) => hint switch
    {
        Attribute => MISSION_GOTO.FORMATION,
        Level => MISSION_GOTO.BUILD_UP,
        Equipment => MISSION_GOTO.EQUIPMENT_POWERUP,
        _ => MISSION_GOTO.NONE,
    };

    /// <summary>Who came far too weak is told to grow; else each hint that applies is as likely as the others.</summary>
    /// <param name="hints">Those of the quest.</param>
    public static int? Choose(int[] hints, _SD_QuestMaster quest, FormationSet.FormationSlotData?[] party)
    {
        FormationSet.FormationSlotData[] members = [.. party.Where(static x => x?.chara != null)!];
        var level = members.Length == 0 ? 0 : members.Average(static x => x.chara!.level);
        if (hints.Contains(Level) && 4 * level < 3 * quest.recommended_level)
            return Level;
        var weakness = new QuestModel(quest).enemyWeakness;
        var useful = Array.FindAll(hints, hint => hint switch
        {
            Attribute => !Array.Exists(members, x => weakness.GetWeakType(x.chara) == EnemyWeakness.WeaknessType.Weak),
            Level => level < quest.recommended_level,
            Equipment => Array.Exists(members, static x => x.equipDatas.weapons is not { itemlevel: > LowGrade }),
            _ => true,
        });
        return useful.Length == 0 ? null : useful[RandomSource.Shared.Next(0, useful.Length)];
    }
}
