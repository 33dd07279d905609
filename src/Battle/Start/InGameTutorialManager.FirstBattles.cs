using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;
using static Orvel.Game.DefinePaths;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.InGame;

/// <summary>The two battles of the tutorial: where, with whom, and what is told when.</summary>
public sealed partial class InGameTutorialManager
{
    private const int ShownTurns = 2;

    /// <summary>The light of the second battle, as in the story around it.</summary>
    private const int Evening = 61;

    private static readonly int[] Party = [DefineMasterID.CHARA_PROTAGONIST, 10100400];

    private static readonly Dictionary<Lesson, (bool IsDialog, string Name)[]> FirstPages = new()
    {
        [Lesson.Dropping] =
        [
            (false, INGAME_TUTORIAL_NaviMessage_Battle1_Start1), (true, INGAME_TUTORIAL_DIALOG_BLOCKOPERATION),
            (false, INGAME_TUTORIAL_NaviMessage_Battle1_Start2),
        ],
        [Lesson.Stacking] = [(false, INGAME_TUTORIAL_NaviMessage_Battle1_Start3)],
        [Lesson.Attacking] = [(true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_1)],
        [Lesson.Attributes] = [(false, INGAME_TUTORIAL_NaviMessage_Battle1_Attribute), (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_2_2)],
        [Lesson.Showing] = [(false, INGAME_TUTORIAL_NaviMessage_Battle2_TrickRule1)],
        [Lesson.Tricks] =
        [
            (false, INGAME_TUTORIAL_NaviMessage_Battle2_TrickRule2), (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_6),
            (false, INGAME_TUTORIAL_NaviMessage_Battle2_Start1),
            (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_2), (false, INGAME_TUTORIAL_NaviMessage_Battle2_EnemyAttackAfter),
        ],
        [Lesson.Skills] =
        [
            (false, INGAME_TUTORIAL_NaviMessage_Battle2_SkillBefore1), (true, INGAME_TUTORIAL_DIALOG_RULEEXPLANATION_3),
            (false, INGAME_TUTORIAL_NaviMessage_Battle2_SkillAfter1),
        ],
        [Lesson.Parting] = [],
        [Lesson.Farewell] = [(false, INGAME_TUTORIAL_NaviMessage_Battle2_SkillAfter2)],
    };

    private static readonly Dictionary<Step, (int Character, int Voice)[]> FirstVoices = new()
    {
        [Step.BATTLE_1ST] = [(10100400, 9520)],
        [Step.BATTLE_2ND] = [(10100400, 9520), (10100300, 9240)],
    };

    private enum Lesson
    {
        Dropping,
        Stacking,
        Attacking,
        Attributes,
        Showing,
        Tricks,
        Skills,
        Parting,
        Farewell,
    }

    /// <summary>Nobody has an account yet, so no server knows this quest.</summary>
    public _SD_QuestMaster? GetTutorialQuestData() => !isTutorial() ? null : new _SD_QuestMaster
    {
        ID = -1,
        name = isTutorialStep_Battle1() ? "チュートリアル１" : "チュートリアル２",
        bg_id = isTutorialStep_Battle1() ? 1 : Evening,
        stage_id = isTutorialStep_Battle1() ? 1000010 : 11000010,
        enemy_wave_id = isTutorialStep_Battle1() ? DefineEtc.TUTORIAL_WAVE_1 : DefineEtc.TUTORIAL_WAVE_2,
        dropdamage_type = 1,
        dropdamage_num = 50,
        bgm_id = DefineAudio.BGM_NAME[(int)DefineAudio.BGM_ID.IN_WIND],
    };

    /// <summary>The hero and his teacher, as they are at the beginning; the other places are empty.</summary>
    public static FormationSet.FormationSlotData GetFormationChara(int place) => new()
    {
        chara = place < Party.Length ? CharacterDataCalculator.Calculat_DefaultParam(Party[place], (int)Tutorial.Instance.Gender) : null,
    };

    /// <summary>
    /// What an enemy keeps of its hit points, as a share: nobody falls while the teacher shows how it is done, and the last one
    /// waits for the hero's skill.
    /// </summary>
    public float GetEnemyHpHeld(EnemyManager enemy)
    {
        const float WhileShown = 0.7f, ForTheSkill = 0.3f;
        if (!isTutorialStep_Battle2())
            return 0;
        if (_battle!.TurnCount < ShownTurns)
            return WhileShown;
        var isLast = _battle.EnemysManagerObj.GetEnemyAliveList().TrueForAll(x => x == enemy);
        return isLast && !_given.Contains(Lesson.Skills) ? ForTheSkill : 0;
    }

    /// <summary>Skills come later: in the second battle, and first the hero's.</summary>
    public bool GetFormationCharaCanUseSkill(int place) => !isTutorial() || (isTutorialStep_Battle2() && place == 0);
}
