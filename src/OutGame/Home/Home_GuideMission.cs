/*
 * Shows the next guide mission at home and reacts to taps on it. Show takes the mission from
 * FindNext, hides the panel when there is none, and otherwise fills in reward, gauge and caption.
 * OnAct receives the reward of a cleared mission or leads to where an open one can be done. Which
 * mission was last shown, and whether it has been touched, is kept in the player prefs, so the
 * glow stays off across visits.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>The mission that the player is led to next, and its reward. It glows until he has touched it.</summary>
public sealed class Home_GuideMission : Component
{
    private Icon_Reward reward = null!;
    private Label title = null!;
    private Image gauge = null!;
    private Label progress = null!;
    private Label action = null!;
    private SceneObject glow = null!;
    private Button panel = null!;

    private MissionData? _mission;

    public void Show()
    {
        _mission = FindNext();
        Object.IsOn = _mission != null;
        if (_mission != null)
            Show(_mission);
    }

    public void OnMissions()
    {
        Touched();
        if (!MenuController.Instance.HeaderFooterLock)
            Manager_MenuAndDialog.Instance.CreateMenu<OutGame_MissionUI>();
    }

    /// <summary>Who is still led by somebody is shown first where rewards lie.</summary>
    public void OnAct()
    {
        Touched();
        // Asked first, so during the tutorial a tap here neither receives a reward nor jumps away.
        if (Tutorial.Instance.IsInTutorial)
            panel.Click();
        else if (_mission is { IsRewardReceivable: true } cleared)
            Receive(cleared).Forget(this);
        else if (_mission != null && !MenuController.Instance.HeaderFooterLock)
            MissionTransitions.ToTransitionAlongMission(_mission.TransitionDestination);
    }

    private static MissionData? FindNext()
    {
        // Min answers null for an empty sequence of objects, which is how the panel learns that no
        // guide mission is left.
        var next = SessionData.Instance.mission_GuildModels.missions
            .Where(static mission => mission.IsGuide && PlayerMissions.IsShown(mission.missionMaster) && PlayerMissions.StateOf(mission.ID) != DefineEtc.MISSION_PROGRESS_STATE.ReceivedReward)
            .Min();
        return next == null ? null : MissionData.CreateDatas([next.missionMaster]).Single();
    }

    private void Show(MissionData mission)
    {
        reward.SetData(new(mission.RewardID, (DefineEtc.ITEM_CATEGORY)mission.RewardType, mission.RewardNum));
        title.Text = mission.MissionName;
        gauge.FillAmount = mission.ProgressLerp;
        var target = MasterTables.GetMissionTarget(mission.Master);
        // Progress may run past the target: 12 of 10 is shown as 10 / 10.
        progress.Text = $"{Math.Min(mission.ProgressCount, target):N0} / {target:N0}";
        action.Text = mission.IsRewardReceivable ? "うけとる" : "いく";
        // Only a change of mission lights the glow again; showing the same one again keeps what
        // Touched has stored.
        if (CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_GUIDE_ID) != mission.ID)
        {
            CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_GUIDE_ID, mission.ID);
            CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_GUIDE_CLICK, DefinePlayerInfo.HOME_GUIDE_CLICK_BEFORE);
        }
        glow.IsOn = CommonPlayerPrefs.GetInt(DefinePlayerInfo.PREF_KEY_HOME_GUIDE_CLICK) == DefinePlayerInfo.HOME_GUIDE_CLICK_BEFORE;
    }

    /// <summary>
    /// Both tap handlers call this before they look at the lock, so the glow goes out even if
    /// nothing opens.
    /// </summary>
    private void Touched()
    {
        CommonPlayerPrefs.SetInt(DefinePlayerInfo.PREF_KEY_HOME_GUIDE_CLICK, DefinePlayerInfo.HOME_GUIDE_CLICK_AFTER);
        glow.IsOn = false;
    }

    private async Task Receive(MissionData mission)
    {
        // Room is checked before the request, so without it the reward is not asked for and stays
        // receivable.
        if (!await MissionRewards.CheckRoom(mission))
            return;
        var answer = await MissionRewards.Receive([mission]);
        await MissionRewards.Show(mission, answer.items ?? []);
    }
}
