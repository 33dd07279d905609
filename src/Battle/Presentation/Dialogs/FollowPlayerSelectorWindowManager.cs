using Orvel.Engine;
using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>The people with whom the player has just fought. A tap follows one of them, the next one ends that.</summary>
public sealed class FollowPlayerSelectorWindowManager : InGameDialogBase
{
    private const float HeightOfRow = 216;

    private const string HasGone = "この人は、もう いないようです。";

    private readonly Rectangle _window = null!;
    private readonly Label followerCounter = null!;
    private readonly List<FollowRow> playerInfoItems = [];

    private int _follows;

    /// <summary>Opens it once the server has said who follows whom. Who has deleted his account since is left out.</summary>
    /// <param name="others">With the numbers of their seats in a battle together.</param>
    public static async Task Open(GameUIManager hud, IEnumerable<(string PlayerKey, int? Seat)> others)
    {
        using var guard = new TouchGuardScope();
        if (await DefineNetwork.GetFollows() is not { } follows)
            return;
        var players = new List<(Supporter, int?)>();
        foreach (var (key, seat) in others)
        {
            var answer = await DefineNetwork.FindPlayer(key, isNoticed: true);
            if (answer.IsError)
                return;
            if (answer.Data.support is { } player)
                players.Add((player, seat));
        }
        if (players.Count > 0)
            hud.OpenDialog_Async<FollowPlayerSelectorWindowManager>(DefinePaths.INGAME_DIALOG_FOLLOW_PLAYER_CONFIRM_FOR3PMULTI, x => x.SetData(players, follows.Count));
        else
            Tell(hud, HasGone);
    }

    public void OnClose() => Choose();

    public override void BackKey() => OnClose();

    private static void Tell(GameUIManager hud, string sentence) =>
        hud.OpenDialog_Async<Dialog_IngameSingleButton>(DefinePaths.INGAME_DIALOG_FOLLOW_PLAYER_ERROR, x => x.SetData(static () => { }, sentence));

    private void SetData(List<(Supporter Player, int? Seat)> players, int follows)
    {
        _follows = follows;
        _window.Size = _window.Size with { Y = _window.Size.Y - HeightOfRow * (playerInfoItems.Count - players.Count) };
        foreach (var spare in playerInfoItems.Skip(players.Count))
            spare.Object.IsOn = false;
        playerInfoItems.RemoveRange(players.Count, playerInfoItems.Count - players.Count);
        foreach (var (row, (player, seat)) in playerInfoItems.Zip(players))
            row.SetData(player, seat, x => FollowOrStop(x).Forget(this));
        ShowFollows();
    }

    private void ShowFollows()
    {
        followerCounter.Text = DefineTexts.INGAME_FOLLOWER_COUNTER_FORMAT(_follows, DefinePlayerInfo.CONST_FOLLOW_MAX);
        playerInfoItems.ForEach(x => x.Show(isFull: _follows >= DefinePlayerInfo.CONST_FOLLOW_MAX));
    }

    private async Task FollowOrStop(FollowRow row)
    {
        Input.ListenAnew(); // Each further tap would undo the one before.
        var answer = await row.FollowOrStop();
        if (!answer.IsError)
            _follows += row.IsFollowed ? 1 : -1;
        else if (answer.ErrorCode == AppErrorCode_DEF.LIMIT_OVER)
        {
            _follows = DefinePlayerInfo.CONST_FOLLOW_MAX; // a call whose answer was lost may have been heard
            Tell(battleMainObj.uimanager, $"フォローできるのは、{_follows}人までです。");
        }
        else if (answer.ErrorCode == AppErrorCode_DEF.OUT_OF_ACTIVE_TERM)
            Tell(battleMainObj.uimanager, HasGone);
        ShowFollows();
    }
}
