using System.Collections;
using Orvel.Game;
using Orvel.OutGame;
using Step = Orvel.Game.Tutorial.PROGRESS_STEP;

namespace Orvel.InGame;

/// <summary>
/// Turns a battle into a lesson: pages and messages come one after the other, each as the one before is closed. That are the two
/// battles of the tutorial, and two quests that explain something before they begin, as long as they have not been cleared.
/// </summary>
public sealed partial class InGameTutorialManager
{
    public const int SPOTTUTORIAL_QUEST_ID_1 = 11000010;
    public const int SPOTTUTORIAL_QUEST_ID_2 = 11000020;
    public const int TUTORIALSTEP_SPAWNBLOCKNUM_TURN1 = 24;

    private readonly Queue<Action> _pages = new();
    private readonly HashSet<Lesson> _given = [];
    private OrvelBattleMain? _battle;
    private Step _step;

    /// <summary>The step that is saved is one of the two battles, which have a party and enemies of their own.</summary>
    public static bool IsFirstBattle => SavedStep is Step.BATTLE_1ST or Step.BATTLE_2ND;

    private static Step SavedStep => Tutorial.Instance.Progress.Step;

    /// <summary>Somebody explains something here.</summary>
    public bool HasLessons => _battle != null;

    public bool isTutorial() => HasLessons && _step != Step.NONE;

    public bool isTutorialStep_Battle1() => _step == Step.BATTLE_1ST;

    public bool isTutorialStep_Battle2() => _step == Step.BATTLE_2ND;

    public bool isTutorialStep_Battle2Start() => isTutorialStep_Battle2() && _given.Count == 0;

    /// <summary>The teacher shows how it is done: the first blocks drop by themselves.</summary>
    public bool isTutorialStep_Battle2_AutoFall() => isTutorialStep_Battle2() && _battle!.TurnCount < ShownTurns;

    public void SetUp(OrvelBattleMain driver)
    {
        (_battle, _step) = (null, Step.NONE);
        _pages.Clear();
        _given.Clear();
        var quest = driver.Settings.questID;
        if (!driver.isSoloGame)
            return;
        if (IsFirstBattle)
            (_battle, _step) = (driver, SavedStep);
        else if (!OutGameTutorialManager.IsLeftOut && !CheckClearedQuestForTutorial(quest) && SpotPages.TryGetValue(quest, out var pages))
        {
            _battle = driver;
            Add(pages);
            driver.isTutorialTimeStop = true;
        }
    }

    /// <summary>The cue sheets with the lines of the messages.</summary>
    public IEnumerable<string> GetVoiceCueSheets() => _battle == null ? []
        : (isTutorial() ? FirstVoices[_step] : SpotVoices[_battle.Settings.questID])
            .Select(static x => CharacterVoiceManager.GetCueSheetName(x.Character, x.Voice));

    public static bool CheckClearedQuestForTutorial(int quest) => PlayerQuests.IsCleared(quest);

    /// <summary>Before the first block.</summary>
    public void CheckBattleStart()
    {
        if (isTutorial())
            Give(isTutorialStep_Battle1() ? Lesson.Dropping : Lesson.Showing);
        else
            ShowNext();
    }

    /// <summary>A page or a message has been closed.</summary>
    public void CheckTutorialDialogClose() => ShowNext();

    /// <summary>A dropped block has come to rest.</summary>
    public void CheckBattleTurnNext()
    {
        if (isTutorialStep_Battle1())
            Give(Lesson.Stacking);
    }

    public void CheckTrickPlayEnd()
    {
        if (isTutorialStep_Battle2() && _battle!.TurnCount == ShownTurns - 1)
            Give(Lesson.Tricks);
    }

    public void CheckEnemyAttackEnd()
    {
        if (!isTutorial())
            return;
        var enemies = _battle!.EnemysManagerObj;
        if (isTutorialStep_Battle1() && !_given.Contains(Lesson.Attacking) && enemies.isTutorialBattleDefeatOne())
            Give(Lesson.Attacking);
        else if (enemies.isTutorialBattleRemainOne())
            Give(isTutorialStep_Battle1() ? Lesson.Attributes : Lesson.Skills);
    }

    public void CheckBattleEnemyAttackBefore() { }

    /// <summary>True lets the turn wait for a page before the structure is locked.</summary>
    public bool CheckOrvelFixBefore() => false;

    /// <summary>True when the lesson goes on elsewhere instead of winning the battle.</summary>
    public bool CheckBattleWaveDefeat()
    {
        if (isTutorial())
            Give(isTutorialStep_Battle1() ? Lesson.Parting : Lesson.Farewell);
        return isTutorial();
    }

    /// <summary>The party stands up again, and is told that nothing is lost.</summary>
    public bool CheckHP0()
    {
        if (isTutorial())
            Open((false, DefinePaths.INGAME_TUTORIAL_NaviMessage_HP0));
        return isTutorial();
    }

    /// <summary>Shows the pages of a lesson, once.</summary>
    private void Give(Lesson lesson)
    {
        if (!_given.Add(lesson))
            return;
        if (lesson is Lesson.Parting or Lesson.Farewell)
            _pages.Enqueue(() => _battle!.Start(Celebrate()));
        Add(FirstPages[lesson]);
        if (lesson == Lesson.Skills)
            _pages.Enqueue(FocusSkill);
        if (lesson is Lesson.Parting or Lesson.Farewell)
            _pages.Enqueue(() => _battle!.uimanager.ToTutorialOutScene(_step));
        if (!_battle!.uiController.isDaialogOpen)
            ShowNext();
    }

    private IEnumerator Celebrate()
    {
        yield return _battle!.Start(_battle.uimanager.CelebrateLesson());
        ShowNext();
    }

    private void Add((bool IsDialog, string Name)[] pages)
    {
        foreach (var page in pages)
            _pages.Enqueue(() => Open(page));
    }

    /// <summary>After the last page the clock of the turn runs again.</summary>
    private void ShowNext()
    {
        if (_battle == null)
            return;
        if (_pages.TryDequeue(out var show))
            show();
        else
            _battle.isTutorialTimeStop = false;
    }

    private void Open((bool IsDialog, string Name) page)
    {
        if (page.IsDialog)
            _battle!.uimanager.OpenTutorialDialog(page.Name);
        else
            _battle!.uimanager.OpenTutorialNavi(page.Name);
    }

    /// <summary>The hero's skill is ready, and nothing else can be done.</summary>
    private void FocusSkill()
    {
        if (_battle!.PartyMembersManagerObj.GetMember(0) is not { } hero)
            return;
        hero.ChargeSkill(hero.GetSpecialAttackCountMax());
        _battle.SetTutorialFocusSkill(true);
        TutorialSkillFocusMask.Show(hero);
    }
}
