using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;

namespace Orvel.OutGame;

/// <summary>All that the points of an event bring, and what of it the player has already. Few rewards make it smaller.</summary>
[Screen(DefineOutGameUI.DIALOG_EVENT_REWARD_LIST)]
public sealed class Dialog_EventRewardList : Dialog_OneButton
{
    private const float HeightWithoutRewards = 286, HeightOfReward = 146;

    private SceneObject _window = null!;
    private EventRewardList _rewards = null!;

    public void SetData(IEnumerable<_SD_EventCumulativeRewardMaster> rewards)
    {
        _rewards.SetData(rewards).Forget(this);
        var window = _window.Rectangle!;
        window.Size = window.Size with { Y = Math.Min(window.Size.Y, HeightWithoutRewards + HeightOfReward * _rewards.Records.Count) };
    }
}
