using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player can do for a reward, on three pages.</summary>
[Screen(DefineOutGameUI.MISSION, IsCurtained = true)]
public sealed class OutGame_MissionUI : Menubase
{
    private readonly MissionLists _lists = new();
    private readonly List<SceneObject> tabBadges = [];

    private MissionScrollView scrollView = null!;
    private ExtendsButton allReceiveButton = null!;
    private TabButtonGroup tabButtonGroup = null!;

    private MissionMenuTab currentTab = MissionMenuTab.Rotary;

    /// <summary>Opens another page than the first.</summary>
    public void SetTab(MissionMenuTab tab) => currentTab = tab;

    public void OnTab(int tab) => ShowTab((MissionMenuTab)tab).Forget(this);

    public void OnClick_RewardAllReceive()
    {
        if (!CanNotAction)
            ReceiveAll().Forget(this);
    }

    /// <summary>What the player has done meanwhile counts when he comes back.</summary>
    public override void BackCash_Call() => Refresh();

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_BackGroundData = InitMenuData.PlainBackground });
        Open().Forget(this);
    }

    /// <summary>Whoever is still led by somebody finds his first reward there.</summary>
    private async Task Open()
    {
        await ShowTab(Tutorial.Instance.IsInTutorial ? MissionMenuTab.Guide : currentTab);
        MenuController.Instance.EndLoading(this);
    }

    private Task ShowTab(MissionMenuTab tab)
    {
        currentTab = tab;
        _lists.Forget();
        tabButtonGroup.SelectTab((int)tab - 1);
        return ShowList();
    }

    private Task ShowList()
    {
        MissionData.RefreshMenuTime = ServerClock.Instance.GetNow();
        ShowWaiting();
        return scrollView.SetData(_lists.Of(currentTab), Choose);
    }

    /// <summary>The list stays where it stands.</summary>
    private void Refresh()
    {
        ShowWaiting();
        scrollView.Refresh(_lists.Of(currentTab));
    }

    private void ShowWaiting()
    {
        foreach (var tab in MissionLists.Tabs)
            tabBadges[(int)tab - 1].IsOn = _lists.HasReward(tab);
        allReceiveButton.IsInteractable = MissionLists.Tabs.Any(_lists.HasReward);
    }

    private void Choose(MissionScrollItemData line)
    {
        if (CanNotAction || line.missionData is not { } mission)
            return;
        if (mission.IsRewardReceivable)
            Receive(mission).Forget(this);
        else
            MissionTransitions.ToTransitionAlongMission(mission.TransitionDestination);
    }

    private async Task Receive(MissionData mission)
    {
        if (!await MissionRewards.Take(mission, Keep))
            await TellOver();
    }

    private async Task ReceiveAll()
    {
        if (_lists.Waiting is { Length: > 0 } missions && !await MissionRewards.TakeAll(missions, Keep))
            await TellOver();
    }

    private void Keep(IReadOnlyCollection<long> received)
    {
        _lists.Keep(received);
        Refresh();
    }

    /// <summary>The day has turned, or an event has closed, while the player was looking at it.</summary>
    private async Task TellOver()
    {
        await Manager_MenuAndDialog.Instance.ShowDialog<Dialog_MissionReceiveExpired>();
        await ShowTab(currentTab);
    }
}
