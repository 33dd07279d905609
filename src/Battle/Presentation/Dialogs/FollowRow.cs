/*
 * Shows one player and starts or ends following him at the server.
 * FollowPlayerSelectorWindowManager gives the data once and calls Show whenever its count may have
 * changed. A tap goes back to it through the callback; it then awaits FollowOrStop here and has
 * all rows shown anew.
 */
using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;
using Orvel.OutGame;

namespace Orvel.InGame;

/// <summary>Somebody whom the player can follow.</summary>
public sealed class FollowRow : Component
{
    private readonly SupportSelect_ScrollListItem playerInfoItem = null!;
    private readonly Image PlayerCountImage = null!;
    private readonly SceneObject _refusal = null!;
    private readonly Label _reason = null!;

    private Supporter _player = null!;
    private Action<FollowRow> _tapped = null!;
    private bool isTriedFollowAdd;

    public bool IsFollowed => _player.is_follow;

    /// <param name="seat">His number in a battle together.</param>
    public void SetData(Supporter player, int? seat, Action<FollowRow> tapped)
    {
        (_player, _tapped) = (player, tapped);
        PlayerCountImage.Object.IsOn = seat != null;
        // Seat 0 gets icon_player_1.
        if (seat != null)
            PlayerCountImage.Sprite = Resources.Sprites.Find($"icon_player_{seat + 1}");
    }

    /// <param name="isFull">The player follows as many as he can.</param>
    public void Show(bool isFull)
    {
        playerInfoItem.SetData(new SupportData(_player), _ => _tapped(this));
        _refusal.IsOn = isFull || (isTriedFollowAdd && !IsFollowed);
        _reason.Text = isFull ? "フォローは、もう いっぱいです" : "フォローできませんでした";
    }

    public async Task<ApiResponse<ApiEmptyResult>> FollowOrStop()
    {
        // Noted before the call, because IsFollowed changes with a good answer. Ending a follow
        // sets it to false, so a failure there is not shown as a failed attempt to follow.
        isTriedFollowAdd = !IsFollowed;
        var answer = await (IsFollowed ? DefineNetwork.RemoveFollows(_player.player_key) : DefineNetwork.AddFollows(_player.player_key));
        // The window reads IsFollowed after this method to count up or down, so the new state must
        // be in place before the return.
        if (!answer.IsError)
            _player = _player with { is_follow = !IsFollowed };
        return answer;
    }
}
