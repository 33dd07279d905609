/*
 * Builds two pages of chapter panels, story and event, from the scenes of quests that the player
 * has cleared. Init fills both pages through Fill, ScenesOf and Add, then selects a tab and
 * unfolds the chapter of the scene last told. A tap on a scene goes through Ask to Play, which
 * leaves for the adventure and stores the way back. SetToldStory has to come before Init to decide
 * the first tab and scene.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>Scenes of cleared quests, to be watched again.</summary>
[Screen(DefineOutGameUI.SCENARIO, IsCurtained = true)]
public sealed class Menu_ScenarioRemember : Menubase
{
    /// <summary>
    /// Tabs, pages, templates and _panels share one index, the value of TabDisplay, so their order
    /// must agree with that enum.
    /// </summary>
    private ExtendsTabButton[] _tabs = [];
    private SceneObject[] _pages = [];
    private ScenarioCategoryPanel[] _templates = [];
    private ScenarioMoviePanel _movie = null!;
    private SceneObject displayObjectNoScenarioEvent = null!;

    private ScenarioCategoryPanel[][] _panels = [];
    private TabDisplay tabDisplay;
    private int _toldStory;

    public enum TabDisplay
    {
        Story = 0,
        Event = 1,
    }

    /// <summary>Shows first where the story stands that the player has just read again.</summary>
    public void SetToldStory(TransitionParam param) =>
        (tabDisplay, _toldStory) = (param.IsStory ? TabDisplay.Story : TabDisplay.Event, param.ScenarioID);

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        var masters = MasterDataStore.Instance;
        // The order of these two rows must follow TabDisplay. Story areas are sorted by id, event
        // areas by start date; an event without a master counts as 0 and so comes after those that
        // have started later.
        _panels =
        [
            Fill(TabDisplay.Story, QuestCategory_DEF.STORY, static area => area.ID),
            Fill(TabDisplay.Event, QuestCategory_DEF.EVENT, area => masters.GetEventMaster(area.event_id)?.start_date ?? 0),
        ];
        _movie.Object.MoveToFront();
        displayObjectNoScenarioEvent.IsOn = _panels[(int)TabDisplay.Event].Length == 0;
        DownLoadSystems.Instance.StageDownloadTask([.. _panels.SelectMany(static page => page).Select(static panel => panel.AreaID)]).Forget(this);
        // Needs _panels to be filled, since it folds the panels of the page that is not shown.
        OnTab((int)tabDisplay);
        ShowToldStory().Forget(this);
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>Whatever is open on the page that the player leaves is closed when he comes back.</summary>
    public void OnTab(int tab)
    {
        tabDisplay = (TabDisplay)tab;
        for (var i = 0; i < _tabs.Length; i++)
        {
            // The assignment switches the page on or off and yields the same value, so the tab of
            // the open page cannot be tapped again.
            _tabs[i].IsInteractable = !(_pages[i].IsOn = i == tab);
            if (i != tab)
                Array.ForEach(_panels[i], static panel => panel.CloseAtOnce());
        }
    }

    public override void BackKey()
    {
        // While CloseAll reports true, the key is used up by folding the open chapters; otherwise
        // the base handles it.
        if (!FoldingPanel.CloseAll(_panels[(int)tabDisplay]))
            base.BackKey();
    }

    /// <summary>The story leads back to this page.</summary>
    public void Play(_SD_ScenarioDataMaster scene)
    {
        // The way back carries the kind of tab and the scenario id, the two things that
        // SetToldStory needs to return to this scene. It has to be stored before the adventure
        // starts.
        var back = new ToOutGame();
        back.SetToMenuPath_ADV(DefineOutGameUI.SCENARIO, tabDisplay == TabDisplay.Story, scene.scenario_id);
        ToAdventure.SetToOutGame(back, scene.scenario_id);
        MenuController.Instance.Start(ToAdventure.GoToAdventure(AdvStoryMainGame.DestinationAfterAdventure.ToOutGame));
    }

    private async Task ShowToldStory()
    {
        // Searches the selected page alone. If no chapter there holds the scene, as on a first
        // visit, nothing unfolds or scrolls.
        if (Array.Find(_panels[(int)tabDisplay], panel => panel.Find(_toldStory) != null) is not { } told)
            return;
        // The unfolding is awaited first, so that the scroll aims at the scene where it then
        // stands.
        await told.Open();
        _pages[(int)tabDisplay].Get<ScrollArea>()!.GlideTo(told.Find(_toldStory)!.Object);
    }

    /// <summary>The areas where the player has come to know a scene, the newest first.</summary>
    private ScenarioCategoryPanel[] Fill(TabDisplay tab, int category, Func<_SD_QuestAreaMaster, long> order) =>
    [
        .. from area in MasterDataStore.Instance.GetAllQuestAreaData()
           where area.quest_category_id == category
           let scenes = ScenesOf(area)
           where scenes.Length > 0
           orderby order(area) descending
           select Add(tab, area, scenes),
    ];

    private ScenarioCategoryPanel Add(TabDisplay tab, _SD_QuestAreaMaster area, _SD_ScenarioDataMaster[] scenes)
    {
        // The copy is made from the template of its tab, and the callback leads each scene in it
        // to Ask.
        var panel = _templates[(int)tab].AddCopy();
        panel.SetData(area, scenes, scene => Ask(scene).Forget(this));
        return panel;
    }

    private async Task Ask(_SD_ScenarioDataMaster scene)
    {
        // A dialog closed without agreement leaves the player on this page.
        if (await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_AskPlayScenario>(dialog => dialog.SetData(scene.sub_title)) is { IsAgreed: true })
            Play(scene);
    }

    /// <summary>
    /// Each cleared quest of the area offers the scene before it and the one after it. An id of 0
    /// means none: a pair of 101 and 0 gives just 101. Ids without a master and forbidden scenes
    /// are dropped, and the highest scene id comes first. An empty result keeps the area off the
    /// page, because Fill skips it.
    /// </summary>
    private static _SD_ScenarioDataMaster[] ScenesOf(_SD_QuestAreaMaster area)
    {
        const int Story = 1;
        var masters = MasterDataStore.Instance;
        return
        [
            .. masters.GetAllQuestData()
                .Where(quest => quest.quest_area_id == area.ID && PlayerQuests.IsCleared(quest.ID))
                .SelectMany(static quest => new[] { quest.pre_scenario_adv_id, quest.post_scenario_adv_id })
                .Where(static id => id != 0)
                .Select(id => masters.GetScenarioDataMaster(Story, id)).OfType<_SD_ScenarioDataMaster>()
                .Where(static scene => scene.forbidden_flag == 0)
                .OrderByDescending(static scene => scene.ID),
        ];
    }
}
