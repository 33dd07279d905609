using Orvel.Game;
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>
/// Turns a battle into a lesson: pages and messages come one after the other, each as the one before is closed. Two quests
/// explain something before they begin, as long as they have not been cleared.
/// </summary>
public sealed partial class InGameTutorialManager
{
    public const int SPOTTUTORIAL_QUEST_ID_1 = 11000010;
    public const int SPOTTUTORIAL_QUEST_ID_2 = 11000020;
    public const int TUTORIALSTEP_SPAWNBLOCKNUM_TURN1 = 24;

    private OrvelBattleMain? _battle;
    private Queue<Action> _pages = new();

    /// <summary>One of the two battles of the first steps, which have a party and enemies of their own.</summary>
    public bool isTutorial() => false;

    public bool isTutorial_Or_SpotTutorial() => _battle != null;

    public bool isTutorialStep_Battle1() => false;

    public bool isTutorialStep_Battle2() => false;

    public bool isTutorialStep_Battle2Start() => false;

    public bool isTutorialStep_Battle2_AutoFall() => false;

    public void SetUp(OrvelBattleMain driver)
    {
        _battle = null;
        _pages.Clear();
        var quest = SettingParameter.FromOutGameParamator.questID;
        if (CheckClearedQuestForTutorial(quest) || !SpotPages.TryGetValue(quest, out var pages))
            return;
        _battle = driver;
        _pages = new Queue<Action>(pages.Select<(bool IsDialog, string Name), Action>(page => () => Open(page.IsDialog, page.Name)));
        driver.isTutorialTimeStop = true;
    }

    public _SD_QuestMaster? GetTutorialQuestData() => null;

    /// <summary>The cue sheets with the lines of the messages.</summary>
    public IEnumerable<string> GetVoiceCueSheets() => _battle == null ? []
        : SpotVoices[SettingParameter.FromOutGameParamator.questID].Select(static x => CharacterVoiceManager.GetCueSheetName(x.Character, x.Voice));

    public static bool CheckClearedQuestForTutorial(int quest) => PlayerQuests.IsCleared(quest);

    /// <summary>Before the first block.</summary>
    public void CheckBattleStart() => ShowNext();

    /// <summary>A page or a message has been closed.</summary>
    public void CheckTutorialDialogClose() => ShowNext();

    public void CheckBattleTurnNext() { }

    public void CheckTrickPlayEnd() { }

    public void CheckEnemyAttackEnd() { }

    public void CheckBattleEnemyAttackBefore() { }

    /// <summary>True lets the turn wait for a page before the structure is locked.</summary>
    public bool CheckOrvelFixBefore() => false;

    /// <summary>True when the lesson goes on elsewhere instead of winning the battle.</summary>
    public bool CheckBattleWaveDefeat() => false;

    public bool CheckHP0() => false;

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

    private void Open(bool isDialog, string name)
    {
        if (isDialog)
            _battle!.uimanager.OpenTutorialDialog(name);
        else
            _battle!.uimanager.OpenTutorialNavi(name);
    }
}
