using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Another player in a list.</summary>
public sealed class SupportSelect_ScrollListItem : ScrollViewItemBase
{
    private Image title = null!;
    private Label userName = null!;
    private Label rank = null!;
    private Label comment = null!;
    private Label lastLogin = null!;
    private FriendMark connection = null!;
    private ExtendsButton button = null!;
    private ExtendsButton? eventButton;

    /// <param name="eventAction">For the button that a list may have beside each player.</param>
    public void SetData(SupportData player, Action<SupportData>? tap = null, Action<SupportData>? longTap = null, Action<SupportData>? eventAction = null)
    {
        title.ShowTitle(player.AchievementID).Forget(this);
        (userName.Text, rank.Text, comment.Text) = (player.SupportUserName, $"ランク {player.SupportUserRank}", player.SupportUserComment);
        lastLogin.Text = DefineDateTime.GetLastPlayTime(ServerClock.Instance.GetNow(), player.LastLogin);
        connection.SetData(player.Connection);
        button.SetTapEvent(() => tap?.Invoke(player), () => longTap?.Invoke(player));
        eventButton?.SetTapEvent(() => eventAction?.Invoke(player));
    }
}
