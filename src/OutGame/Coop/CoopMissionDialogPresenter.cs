/*
 * Lists the lasting missions and takes their rewards, singly by a tap on a line or together by the
 * button. Both ways run inside Act and give MissionRewards the method Keep as callback, which
 * brings the list and the button up to date. A tap on a mission without a receivable reward closes
 * the dialog and goes to the mission's destination instead.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>The missions that stay, over the list of what is fought together.</summary>
[Screen(DefineOutGameUI.DIALOG_COOP_MISSION)]
public sealed class CoopMissionDialogPresenter : Dialog_OneButton
{
    private readonly MissionLists _lists = new();
    private readonly MissionScrollView scrollView = null!;
    private readonly ExtendsButton allReceiveButton = null!;

    /// <summary>
    /// True while Act awaits a reward; Choose then ignores taps on the list.
    /// </summary>
    private bool _isActionNow;

    /// <summary>
    /// Filtered anew at each read, so the button and OnReceiveAll go by the present state of the
    /// list.
    /// </summary>
    private MissionData[] Waiting => [.. _lists.Lasting.Where(static x => x.CanReceiveContent).Select(static x => x.missionData!)];

    public void OnReceiveAll()
    {
        if (Waiting is { Length: > 0 } missions)
            Act(MissionRewards.TakeAll(missions, Keep)).Forget(this);
    }

    public override void Init()
    {
        base.Init();
        MissionData.RefreshMenuTime = ServerClock.Instance.GetNow();
        scrollView.SetData(_lists.Lasting, Choose).Forget(this);
        ShowWaiting();
    }

    private void ShowWaiting() => allReceiveButton.IsInteractable = Waiting.Length > 0;

    private void Choose(MissionScrollItemData line)
    {
        var mission = line.missionData!;
        if (_isActionNow)
            return;
        if (mission.IsRewardReceivable)
            Act(MissionRewards.Take(mission, Keep)).Forget(this);
        else
            Go(mission.TransitionDestination);
    }

    /// <summary>The list below is already where the player fights together.</summary>
    private void Go(DefineEtc.MISSION_GOTO destination)
    {
        Hide();
        if (destination != DefineEtc.MISSION_GOTO.COOP_TOP)
            MissionTransitions.ToTransitionAlongMission(destination);
    }

    private async Task Act(Task action)
    {
        _isActionNow = true;
        try
        {
            await action;
        }
        finally
        {
            // Reached even when the action throws; otherwise the list would go on ignoring taps.
            _isActionNow = false;
        }
    }

    /// <summary>What has just been received stays in the list until it is opened anew.</summary>
    private void Keep(IReadOnlyCollection<long> received)
    {
        _lists.Keep(received);
        scrollView.Refresh(_lists.Lasting);
        ShowWaiting();
    }
}
