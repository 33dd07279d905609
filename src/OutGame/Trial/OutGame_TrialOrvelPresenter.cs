/*
 * Shows the trial screen, whose contents are all drawn from one TrialOrvelModel. Init only starts
 * SetUp, which downloads the stage, lets ShowAll build the model and fill the headings, reward,
 * next floor and list, and then reports the end of loading. EndLoading starts GoOn, which walks
 * the hero, opens waiting boxes and, after a reset, calls ShowAll again. A tap on a floor leads
 * through Choose to the briefing, a tap on a way point or the next reward through ShowContents to
 * a dialog.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The tower of trials: above the walk to the next treasure, below it the floors.</summary>
[Screen(DefineOutGameUI.TRIAL_ORVEL, IsCurtained = true)]
public sealed partial class OutGame_TrialOrvelPresenter : Menubase
{
    private static readonly InitMenuData.BackGroundData Background = new(DefinePaths.TRIALORVEL_BACKGROUND_PATH, IsFourSlice: true, IsSprite: true, DefinePaths.PNG_EXTENSION);

    private TrialOrvelProgressUI progressUI = null!;
    private TrialOrvelQuestScrollView challengeOrvelScrollView = null!;
    private Image _loop = null!;
    private Sprite[] _loopGrounds = [];
    private Label loopCountText = null!;
    private SceneObject enemyParamScaleUI = null!;
    private Label enemyParamScaleText = null!;
    private Image costItemIcon = null!;
    private Label ticketCountText = null!;
    private SceneObject nextRewardUI = null!;
    private Label currentFloorNumberText = null!;
    private Label needClearCountText = null!;
    private Icon_Reward rewardIcon = null!;
    private SceneObject randomIconObject = null!;
    private SceneObject nextFloorInfoUI = null!;
    private Label floorNumberText = null!;
    private Label floorDescriptionText = null!;
    private Label guideMessageText = null!;

    /// <summary>
    /// Replaced as a whole by each ShowAll, and null until the download in SetUp is done. Read it
    /// afresh instead of keeping parts of it across a reset.
    /// </summary>
    private TrialOrvelModel _model = null!;

    private static Manager_MenuAndDialog Screens => Manager_MenuAndDialog.Instance;

    /// <summary>Whether the player has come so far that he may enter.</summary>
    public static bool IsReached => OutGame_QuestArea.GetQuestAreaData(TrialOrvelModel.TRIAL_ORVEL_QUEST_AREA_ID) is not { model.IsReached: false };

    /// <summary>Opens it, or tells which quest leads there. Its chapter may be one that the player has not seen yet.</summary>
    public static void Open()
    {
        // IsReached is false only if the area's model says so; an area without data counts as
        // reached.
        if (IsReached)
            Screens.CreateMenu<OutGame_TrialOrvelPresenter>();
        else
        {
            // Looked up in steps: the trial area names a quest, and the area of that quest names
            // the chapter. Only the part of its name before the first space is shown, so "A B"
            // gives "A".
            var masters = MasterDataStore.Instance;
            var quest = masters.GetQuestData(masters.GetQuestAreaData(TrialOrvelModel.TRIAL_ORVEL_QUEST_AREA_ID)!.next_chapter_quest_id)!;
            var chapter = masters.GetQuestAreaData(quest.quest_area_id)!.quest_area_name.Split(' ')[0];
            Screens.DummyDialog("トライアル", $"古い塔の門は、まだ閉じています。\n{chapter}の『{quest.name}』を\nクリアすると、入れます。");
        }
    }

    public override void Init()
    {
        MenuController.Instance.InitHeaderFooter(this, new InitMenuData { m_TypeBgMask = InitMenuData.TYPE_BGMASK.WHITE, m_BackGroundData = Background });
        _ = new KpiAccessPage("quest-trial");
        SetUp().Forget(this);
    }

    public override void EndLoading()
    {
        MenuController.Instance.LoadAhead<OutGame_Briefing>();
        GoOn().Forget(this);
    }

    /// <summary>The player comes back from a quest that he has not begun.</summary>
    public override void BackCash_Call() => challengeOrvelScrollView.Refresh();

    public void OnHelp() => FeatureExplanations.Show<OutGame_TrialOrvelPresenter>();

    public void OnNextReward()
    {
        // The pattern doesn't match null, so a tap does nothing when no reward lies ahead.
        if (_model.NextReward is var (point, _))
            ShowContents(point);
    }

    private async Task SetUp()
    {
        try
        {
            await DownLoadSystems.Instance.StageDownloadTask([TrialOrvelModel.TRIAL_ORVEL_QUEST_AREA_ID]);
            challengeOrvelScrollView.QuestChosen = Choose;
            // ShowAll does all but the floor list before it returns its task, so the model and the
            // headings are there while the hero and the list are still loading.
            await Task.WhenAll(progressUI.ShowHero(), ShowAll(isArriving: true));
        }
        finally
        {
            // Reached after a failed download too, so that loading is reported as ended in either
            // case. The controller may be gone by then.
            MenuController.InstanceOrNone?.EndLoading(this);
        }
    }

    /// <param name="isArriving">The hero may have a step to walk; he then begins where he stood before.</param>
    private Task ShowAll(bool isArriving)
    {
        // Must come first: StepBefore and the Show methods read _model. With Step 5, a remembered
        // step 3 and the first unopened box at 5, StepBefore is min(3, min(5, 4)) = 3, and the
        // hero begins there.
        _model = new TrialOrvelModel();
        progressUI.SetData(_model.WayPoints, isArriving ? StepBefore : _model.Step, ShowContents);
        ShowHeadings();
        ShowNextReward();
        ShowNextFloor();
        return challengeOrvelScrollView.SetData(_model.FloorDatas);
    }

    private void ShowHeadings()
    {
        // LoopNumber counts from 0: the first loop shows 1 and the first ground, and all later
        // ones share the second ground.
        loopCountText.Text = $"{_model.LoopNumber + 1}<size=30>周目</size>";
        _loop.Sprite = _loopGrounds[_model.LoopNumber > 0 ? 1 : 0];
        var scale = _model.EnemyParamScale;
        // Compared with a tolerance, since a float scale may miss 1 by a rounding error; 1.5 is
        // shown as 1.5倍, while 1 hides the panel.
        enemyParamScaleUI.IsOn = MathF.Abs(scale - 1) > 1e-4f;
        enemyParamScaleText.Text = $"<color=#ffde00>{scale:0.##}</color><size=28>倍</size>";
        if (_model.Ticket is not { } ticket)
            return;
        costItemIcon.ShowSprite(DefineTexture.CA_ITEM_ICON, DefineTexture.GetItemIcon_SpriteName(ticket.image_id)).Forget(this);
        ticketCountText.Text = $"{PlayerDataStore.DataStore.CountOf(ticket.ID):N0}";
    }

    private void ShowNextReward()
    {
        nextRewardUI.IsOn = _model.NextReward != null;
        if (_model.NextReward is not var (point, steps) || point.Reward is not { } reward)
            return;
        (currentFloorNumberText.Text, needClearCountText.Text) = ($"{_model.MaxChallengableFloor}", $"{steps}");
        randomIconObject.IsOn = TrialOrvelModel.IsLottery(reward.ID);
        // The first of the contents stands for the whole box, drawn with a count of 1 whatever its
        // own count is.
        if (TrialOrvelModel.ContentsOf(reward.ID) is [var first, ..])
            rewardIcon.SetData(new Icon_Reward.Data(first.master_id, (DefineEtc.ITEM_CATEGORY)first.category_id, 1));
    }

    private void ShowNextFloor()
    {
        nextFloorInfoUI.IsOn = _model.NextFloor != null;
        if (_model.NextFloor is not var (number, description))
            return;
        (floorNumberText.Text, floorDescriptionText.Text) = ($"{number}", $"：{description}");
        guideMessageText.Text = $"{_model.MaxChallengableFloor}階をクリアすると開きます";
    }

    private void Choose(QuestData quest)
    {
        quest.UpdateNowStamina(OutGameUserData.Instance.PlayerStamina);
        // The pattern matches every result but None and binds it as refusal. Explain gets Refresh
        // to hand, and no briefing is opened.
        if (QuestList_Base.CheckStart(_model.Area.model, quest) is not QuestRefusal.None and var refusal)
        {
            QuestList_Base.Explain(refusal, quest, challengeOrvelScrollView.Refresh);
            return;
        }
        var selection = new ToInGame();
        selection.SelectQuestArea(_model.Area);
        selection.SelectQuest(quest);
        Screens.CreateMenu<OutGame_Briefing>(briefing => briefing.SetData(selection));
    }

    private static void ShowContents(TrialOrvelWayPointData point)
    {
        if (point.Reward is not { } reward)
            return;
        var contents = TrialOrvelModel.ContentsOf(reward.ID).Select(static x => ItemIcon.ItemIconData.OfReward(x.category_id, x.master_id, x.count));
        Screens.CreateDialog<Dialog_TrialOrvelRewards>(dialog => dialog.SetData(contents, reward.reward_category, Remark(reward.ID)));
    }

    /// <summary>
    /// A box that is no lottery needs no remark. A lottery with nothing sure says that one of the
    /// items shown is in it; with sure items A and B the text begins "AとBと、" and promises one of
    /// the others besides.
    /// </summary>
    private static string Remark(int reward)
    {
        if (!TrialOrvelModel.IsLottery(reward))
            return "";
        var sure = string.Join('と', TrialOrvelModel.SureContentsOf(reward).Select(static x => ItemIcon.ItemIconData.OfReward(x.category_id, x.master_id, x.count).itemName));
        return sure == "" ? "この中の どれか1つが 入っています" : $"{sure}と、ほかの どれか1つが 入っています";
    }
}
