using System.Collections;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All quest areas, on three pages.</summary>
[Screen(DefineOutGameUI.QUEST_AREA, IsCurtained = true)]
public sealed class OutGame_QuestArea : Menubase
{
    private static readonly int[][] Pages =
    [
        [QuestCategory_DEF.STORY],
        [QuestCategory_DEF.EVENT, QuestCategory_DEF.COOP],
        [QuestCategory_DEF.TRAINING, QuestCategory_DEF.DAILY],
    ];

    private QuestArea_Tab[] _tabs = [];
    private QuestArea_ScrollView _list = null!;

    private int _page;
    private int? _category;

    /// <summary>A chapter that the player has just opened; it is shown when he comes here.</summary>
    public static int? NewChapter { get; set; }

    /// <summary>None without a quest, or where it or its area is unknown.</summary>
    public static QuestAreaData? GetQuestAreaDataFromQuestID(int questId) =>
        questId != 0 && MasterDataStore.Instance.GetQuestData(questId) is { } quest ? GetQuestAreaData(quest.quest_area_id) : null;

    /// <inheritdoc cref="GetQuestAreaDataFromQuestID"/>
    public static QuestAreaData? GetQuestAreaData(int areaId) =>
        SessionData.Instance.quest_Models.TryGetValue(areaId, out var bank) ? new QuestAreaData(bank) : null;

    /// <summary>Opens the page of a category instead of the one where the player was last.</summary>
    public void SetData(int category) => _category = category;

    public void OnTab(int page)
    {
        if (CanNotAction || page == _page)
            return;
        _page = page;
        _init = ShowPage(focus: 0);
    }

    public override void EndLoading()
    {
        MenuController.Instance.LoadAhead(DefineOutGameUI.QUEST);
        if (NewChapter is { } area)
            _list.Celebrate(area);
        NewChapter = null;
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        _ = new KpiAccessPage("quest-area");
        var last = GetQuestAreaDataFromQuestID(CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_LAST_QUEST));
        _page = (_category ?? last?.CategoryId) is { } category ? PageOf(category) : 0;
        _category = null;
        _init = SetUp(last);
    }

    private static int PageOf(int category) => Math.Max(0, Array.FindIndex(Pages, page => page.Contains(category)));

    private static QuestAreaData[] AreasOf(int page) =>
    [
        .. SessionData.Instance.quest_Models.Values
            .Where(bank => Pages[page].Contains(bank.Area.CategoryId) && bank.Area.IsListed)
            .OrderBy(static bank => bank.Area.IsEnded)
            .ThenBy(static bank => bank.Area.master.quest_area_display_order)
            .Select(static bank => new QuestAreaData(bank)),
    ];

    private IEnumerator SetUp(QuestAreaData? last)
    {
        var showing = ShowPage(Array.FindIndex(AreasOf(_page), area => area.model.ID == (NewChapter ?? last?.model.ID)));
        while (showing.MoveNext())
            yield return null;
        MenuController.Instance.EndLoading(this);
    }

    /// <summary>The tab of the page has led the player to all that is new there. Rows that don't say which of them are count as seen with it.</summary>
    private IEnumerator ShowPage(int focus)
    {
        foreach (var area in AreasOf(_page).Where(static area => !OpenedAreas.IsMarked(area.model)))
            OpenedAreas.Add(area.model);
        for (var i = 0; i < _tabs.Length; i++)
            _tabs[i].Show(isChosen: i == _page, hasNews: AreasOf(i).Any(static area => OpenedAreas.IsNew(area.model)));
        var filling = _list.SetData(AreasOf(_page), Choose, top: Math.Max(focus, 0));
        while (!filling.IsCompleted)
            yield return null;
    }

    private void Choose(QuestAreaData area)
    {
        if (CanNotAction)
            return;
        if (!area.model.IsOpen && !area.model.IsEnded)
        {
            Manager_MenuAndDialog.Instance.DummyDialog("クエスト", "ここは いま、開いていません。");
            return;
        }
        QuestList_Base.Open(area);
    }
}
