using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Another player in a list.</summary>
public sealed class SupportSelect_ScrollListItem : Row<SupportData>
{
    private Image title = null!;
    private Label userName = null!;
    private Label rank = null!;
    private Label comment = null!;
    private Label lastLogin = null!;
    private FriendMark connection = null!;
    private Action<SupportData>? _held, _event;

    /// <param name="eventAction">For the button that a list may have beside each player.</param>
    public void SetData(SupportData player, Action<SupportData>? tap, Action<SupportData>? longTap, Action<SupportData>? eventAction = null)
    {
        (_held, _event) = (longTap, eventAction);
        SetData(player, tap);
    }

    /// <summary>Means the same as a tap where the list knows nothing else.</summary>
    public void OnHeld()
    {
        if (_held != null)
            _held(Record);
        else
            OnChosen();
    }

    /// <summary>For the button beside the player: "clicked OnEvent".</summary>
    public void OnEvent() => _event?.Invoke(Record);

    protected override void Show(SupportData player)
    {
        title.ShowTitle(player.AchievementID).Forget(this);
        (userName.Text, rank.Text, comment.Text) = (player.SupportUserName, $"ランク {player.SupportUserRank}", player.SupportUserComment);
        lastLogin.Text = DefineDateTime.GetLastPlayTime(ServerClock.Instance.GetNow(), player.LastLogin);
        connection.SetData(player.Connection);
    }
}
