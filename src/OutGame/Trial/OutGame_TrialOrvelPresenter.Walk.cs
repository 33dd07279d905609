using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>What happens by itself when the player comes: a step further, a treasure, a new loop.</summary>
public sealed partial class OutGame_TrialOrvelPresenter
{
    private const float Pause = 0.5f;

    /// <summary>The step where the player last saw the hero, but one before the first box that waits.</summary>
    private int StepBefore
    {
        get
        {
            var box = Array.Find(_model.WayPoints, static point => point is { Reward: not null, IsOpened: false });
            return Math.Min(SessionData.Instance.TrialStep ?? _model.Step, Math.Min(_model.Step, box?.Number - 1 ?? _model.Step));
        }
    }

    private async Task GoOn()
    {
        await OutGameBoot.TellOfBattle();
        await UntilSeen();
        if (StepBefore < _model.Step || TrialOrvelModel.WaitingReward != null)
            await Walk();
        SessionData.Instance.TrialStep = _model.Step;
        if (_model.CanReset)
            await ResetTrialOrvel();
    }

    /// <summary>Boxes open before the hero comes to them; what was in them is told when he is there.</summary>
    private async Task Walk()
    {
        List<Item> found;
        int grade;
        using (new TouchGuardScope(buttonFlag: true))
        {
            await Delay.Seconds(Pause, EndToken);
            (found, grade) = await OpenTreasures();
            if (StepBefore < _model.Step)
                await progressUI.Walk(StepBefore, _model.Step);
            await Delay.Seconds(Pause, EndToken);
        }
        if (found.Count == 0)
            return;
        Input.LetSeeOnce();
        await Screens.ShowDialog<Dialog_TrialOrvelRewards>(dialog => dialog.SetData(found.Select(static x => ItemIcon.ItemIconData.OfReward(x.category_id, x.master_id, x.count)), grade));
    }

    /// <summary>Opens all boxes that wait, and tells of which grade the best one was. What the server refuses waits for the next time.</summary>
    private async Task<(List<Item> Items, int Grade)> OpenTreasures()
    {
        List<Item> items = [];
        var grade = 0;
        while (TrialOrvelModel.WaitingReward is { } reward && await Receive(reward) is { Count: > 0 } found)
        {
            items.AddRange(found);
            if (Array.Find(_model.WayPoints, point => point.Reward?.ID == reward && !point.IsOpened) is not { Reward: { } treasure } box)
                continue;
            grade = Math.Max(grade, treasure.reward_category);
            await progressUI.OpenTreasureBox(box.Number);
        }
        return (items, grade);
    }

    private static async Task<IReadOnlyList<Item>> Receive(int reward)
    {
        var answer = await Endpoints.GetTrialWalkRewardApi.SendAsync(new GetTrialWalkRewardRequest(reward), null, ApiRequestHandling.ALL);
        return answer.IsError ? [] : answer.Data.items ?? [];
    }

    private async Task ResetTrialOrvel()
    {
        using (new TouchGuardScope(buttonFlag: true))
            if ((await Endpoints.ResetTrialApi.SendAsync(new ResetTrialRequest(TrialOrvelModel.TRIAL_ORVEL_QUEST_AREA_ID), null, ApiRequestHandling.ALL)).IsError)
                return;
        await Screens.ShowDialog<Dialog_TrialOrvelReset>();
        using var guard = new TouchGuardScope(buttonFlag: true);
        FadeManager.Instance.WhiteFadeIn();
        await Delay.Until(static () => !FadeManager.Instance.CheckWhiteFadeInEnd(), EndToken);
        await ShowAll(isArriving: false);
        FadeManager.Instance.WhiteFadeOut();
        await Delay.Until(static () => !FadeManager.Instance.CheckWhiteFadeOutEnd(), EndToken);
    }
}
