using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Shows a long list of rewards, with a line on where they come from. Few rewards make it smaller.</summary>
public abstract class Dialog_RewardList : Dialog_Question
{
    private const float HeightWithoutRewards = 424, HeightOfReward = 132;

    private SceneObject _window = null!;
    private Label text_MainMessage = null!;
    private ReceiveItemListView scrollView = null!;

    /// <param name="headline">None keeps the prefab's own.</param>
    public void SetData(IEnumerable<ItemIcon.ItemIconData> rewards, string? headline = null)
    {
        text_MainMessage.Text = headline ?? text_MainMessage.Text;
        scrollView.SetData(rewards).Forget(this);
        var window = _window.Rectangle!;
        window.Size = window.Size with { Y = Math.Min(window.Size.Y, HeightWithoutRewards + HeightOfReward * scrollView.Records.Count) };
    }
}
