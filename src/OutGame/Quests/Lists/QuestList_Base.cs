using System.Collections;
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The quests of one area.</summary>
[Screen(IsCurtained = true)]
public abstract partial class QuestList_Base : Menubase
{
    private const int RowsAboveChosen = 2;

    protected QuestList_Board _board { get; private set; } = null!;

    /// <summary>What the player has chosen on his way into a battle.</summary>
    protected ToInGame record { get; private set; } = new();

    protected QuestAreaData Area => record.selectQuestArea!;

    protected DefineEtc.QUEST_DIFFICULTY Difficulty { get; private set; }

    protected static int Stamina => OutGameUserData.Instance.PlayerStamina;

    public static QuestData GetQuestData(QuestAreaData area, _SD_QuestMaster quest, int stamina) =>
        new(Array.Find(area.Bank.Quests, model => model.ID == quest.ID) ?? new QuestModel(quest), stamina);

    /// <summary>Opens the list of an area.</summary>
    public static void Open(QuestAreaData area) => Open(ToInGame.To(area));

    /// <inheritdoc cref="Open(QuestAreaData)"/>
    public static void Open(ToInGame toInGame)
    {
        var (screens, area) = (Manager_MenuAndDialog.Instance, toInGame.selectQuestArea!);
        if (area.CategoryId == QuestCategory_DEF.COOP)
            screens.CreateMenu<QuestListCoopPresenter>(list => list.SetData(toInGame));
        else if (area.CategoryId == QuestCategory_DEF.TRIAL)
            OutGame_TrialOrvelPresenter.Open();
        else
        {
            var path = DefineOutGameUI.GetQuestPath(area.CategoryId);
            if (area.IsStoryQuest)
                MenuController.Instance.LoadAhead(path, OutGame_QuestList_Story.BackgroundOf(area.model));
            screens.CreateMenu<QuestList_Base>(list => list.SetData(toInGame), path);
        }
    }

    /// <param name="toInGame">With the area whose quests are to be shown.</param>
    public void SetData(ToInGame toInGame) => (record, Difficulty) = (toInGame, DefineEtc.QUEST_DIFFICULTY.NOMAL);

    /// <summary>All parts of the list have loaded.</summary>
    public virtual void LoadEnd_After_Action() => MenuController.Instance.EndLoading(this);

    /// <summary>A tap on a quest leads to the party: what it shows is fetched while the player chooses.</summary>
    public override void EndLoading()
    {
        MenuController.Instance.LoadAhead<OutGame_Briefing>();
        FormationSet.LoadAhead();
        OutGameBoot.TellOfBattle().Forget(this);
    }

    /// <summary>Back to the areas, which stay the way from here although the player may have come from elsewhere.</summary>
    public override void BackKey() => Manager_MenuAndDialog.Instance.CreateMenu<OutGame_QuestArea>(areas =>
    {
        areas.SetData(Area.CategoryId);
        MenuController.Instance.Remove(this);
    });

    public override void BackCash_Call() => ScrollViewReload();

    /// <summary>Shows the quests as they are now.</summary>
    public void ScrollViewReload()
    {
        UpDateDisplay();
        _board.List.Refresh();
    }

    /// <summary>The player's stamina has changed.</summary>
    public void UpDateDisplay() => _board.List.UpDateStamina(Stamina);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        OpenedAreas.Add(Area.model);
        _init = SetUp();
    }

    protected override void OnEnabled() => MenuHeader.UpDateStaminaEvent += UpDateDisplay;

    protected override void OnDisabled() => MenuHeader.UpDateStaminaEvent -= UpDateDisplay;

    /// <summary>The quests of the chosen difficulty, none while the area is closed; in sight is the one that the player comes back from.</summary>
    protected Task ShowQuests()
    {
        QuestData[] quests =
        [
            .. Area.Bank.Quests
                .Where(quest => Area.model.IsOpen && quest.Difficulty == Difficulty && quest.IsListed)
                .OrderBy(static quest => quest.master.quest_display_order)
                .Select(static quest => new QuestData(quest, Stamina)),
        ];
        var chosen = Array.FindIndex(quests, quest => quest.model.ID == record.selectQuest?.model.ID);
        return _board.List.SetData(quests, TryToBriefing, top: chosen - RowsAboveChosen);
    }

    /// <summary>During the set-up this only chooses what is shown then.</summary>
    protected void ChooseDifficulty(DefineEtc.QUEST_DIFFICULTY difficulty)
    {
        Difficulty = difficulty;
        if (_init == null)
            ShowQuests().Forget(this);
    }

    /// <summary>Shows what the list tells besides the quests, once for each area.</summary>
    protected virtual void ShowRemarks()
    {
    }

    private IEnumerator SetUp()
    {
        var arriving = DownLoadSystems.Instance.StageDownloadTask([Area.model.ID]);
        while (!arriving.IsCompleted)
            yield return null;
        var pictures = _board.SetArea(Area.model);
        pictures.Forget(this);
        ShowRemarks();
        var filling = ShowQuests();
        while (!pictures.IsCompleted || !filling.IsCompleted)
            yield return null;
        LoadEnd_After_Action();
    }
}
