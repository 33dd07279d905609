/*
 * Fills a mission's row with its reward, time limit, progress and the button or label that fits
 * its state. Show sets everything anew for each mission it is given, including the flag that
 * OnFrame reads. OnFrame then waits until the row is really in view before it marks the mission as
 * seen.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using static Orvel.Masters.missionmaster_mission_type_DEF;

namespace Orvel.OutGame;

/// <summary>A mission with its reward: how far the player is, how long it lasts, and what he can do about it.</summary>
public sealed class MissionScrollMissionStatus : Row<MissionData>
{
    private Icon_Reward itemIcon = null!;
    private Label textTitle = null!;
    private Image imagelimitType = null!;
    private Sprite[] limitTypeSprites = [];
    private SceneObject _period = null!;
    private Label textLimit_Time = null!;
    private UIGauge progressGauge = null!;
    private Image _progressBar = null!;
    private Sprite progressBarNormalSprite = null!;
    private Sprite progressBarClearSprite = null!;
    private SceneObject goButton = null!;
    private SceneObject receiveButton = null!;
    private SceneObject go = null!;
    private Label _goText = null!;
    private SceneObject clear = null!;
    private SceneObject received = null!;
    private SceneObject newMarkObject = null!;

    private bool _isUnseen;

    protected override void Show(MissionData mission)
    {
        itemIcon.SetData(new(mission.RewardID, (DefineEtc.ITEM_CATEGORY)mission.RewardType, mission.RewardNum));
        textTitle.Text = mission.MissionName;
        newMarkObject.IsOn = _isUnseen = mission.IsFirstView;
        ShowPeriod(mission);
        ShowProgress(mission);

        clear.IsOn = mission.IsClear;
        received.IsOn = mission.IsReceived;
        receiveButton.IsOn = mission.IsRewardReceivable;
        // At most one of goButton and go is on, and neither once the mission is clear. An
        // uncleared mission with no destination, or of an ended event, gets the plain label
        // instead of the button.
        goButton.IsOn = !mission.IsClear && !mission.IsEndEvent && mission.TransitionDestination != DefineEtc.MISSION_GOTO.NONE;
        go.IsOn = !mission.IsClear && !goButton.IsOn;
        _goText.Text = mission.IsEndEvent ? "終了" : "挑戦中";
    }

    /// <summary>A new mission has been seen when its line has come into view.</summary>
    protected override void OnFrame()
    {
        // Seen means that the middle of the row lies inside the viewport. Without a ScrollArea
        // above, the comparison with false fails on null, so the row counts as seen at once.
        if (!_isUnseen || Object.Above<ScrollArea>()?.Viewport.AreaOnScreen().Contains(Object.AreaOnScreen().Middle) == false)
            return;
        _isUnseen = false;
        Record.SetSeen();
    }

    private void ShowPeriod(MissionData mission)
    {
        var left = mission.GetReceiveLimitText() ?? "";
        imagelimitType.IsOn = mission.MissionType is DAILY or WEEKLY;
        // Index 0 also serves missions that are neither daily nor weekly, but their image is off.
        imagelimitType.Sprite = limitTypeSprites[mission.MissionType == WEEKLY ? 1 : 0];
        _period.IsOn = left.Length > 0;
        textLimit_Time.Text = left;
    }

    private void ShowProgress(MissionData mission)
    {
        var target = MasterTables.GetMissionTarget(mission.Master);
        progressGauge.SetMAX(target);
        // Capped at the target: 7 of 5 shows as 5. A cleared mission shows a full gauge whatever
        // its count.
        progressGauge.SetValue(mission.IsClear ? target : Math.Min(mission.ProgressCount, target));
        _progressBar.Sprite = mission.IsClear ? progressBarClearSprite : progressBarNormalSprite;
    }
}
