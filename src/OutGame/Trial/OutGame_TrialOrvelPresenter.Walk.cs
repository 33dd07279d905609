using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>What happens by itself when the player comes: a step further, a treasure, a new loop.</summary>
public sealed partial class OutGame_TrialOrvelPresenter
{
    private const float Pause = 0.5f;

    /// <summary>The player has won something since he was here, or a treasure waits where he stands.</summary>
    private bool HasToWalk => _model is { IsBeyond: false, Step: > 0 } && (SessionData.Instance.TrialStep < _model.Step || TrialOrvelModel.WaitingReward != null);

    private async Task GoOn()
    {
        if (HasToWalk)
            await Walk();
        await OpenTreasures();
        SessionData.Instance.TrialStep = _model.Step;
        if (_model.CanReset)
            await ResetTrialOrvel();
    }

    private async Task Walk()
    {
        using var guard = new TouchGuardScope(buttonFlag: true);
        await Delay.Seconds(Pause, EndToken);
        await progressUI.Walk(_model.Step - 1, _model.Step);
    }

    /// <summary>Opens all boxes that wait. What the server refuses waits for the next time.</summary>
    private async Task OpenTreasures()
    {
        List<Item> items = [];
        using (new TouchGuardScope(buttonFlag: true))
        {
            while (TrialOrvelModel.WaitingReward is { } reward && await Receive(reward) is { Count: > 0 } found)
            {
                items.AddRange(found);
                if (Array.FindLast(_model.WayPoints, point => point.Reward?.ID == reward) is { } box)
                    await progressUI.OpenTreasureBox(box.Number);
            }
            if (items.Count == 0)
                return;
            await Delay.Seconds(Pause, EndToken);
        }
        await Screens.ShowDialog<Dialog_TrialOrvelRewards>(dialog => dialog.SetData(items.Select(static x => ItemIcon.ItemIconData.OfReward(x.category_id, x.master_id, x.count))));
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
