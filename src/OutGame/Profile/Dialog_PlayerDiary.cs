/*
 * Fills its labels once, in Init, from the player's record and the statistics in PlayerDataStore.
 * It sends no request of its own, so the numbers are as fresh as that store.
 */
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>What the player has done since he began.</summary>
[Screen(DefineOutGameUI.DIALOG_PLAYER_DIARY)]
public sealed class Dialog_PlayerDiary : Dialog_OneButton
{
    private const float MetresInKilometre = 1000;

    private Label playTimeText = null!;
    private Label playerRankText = null!;
    private Label totalOrvelHeightText = null!;
    private Label totalUseBlockText = null!;
    private Label totalTrickPointText = null!;
    private Label totalMultiCountText = null!;
    private Label totalRoomMatchCountText = null!;
    private Label totalMVPText = null!;
    private Label totalRankMatchCountText = null!;
    private Label totalWinRankMatchCountText = null!;
    private Label maxWinningStreakText = null!;

    public override void Init()
    {
        base.Init();
        var (player, done) = (PlayerDataStore.DataStore.Player, PlayerDataStore.DataStore.Statistics);
        // Measured from the creation of the account to the server's present time, so it isn't a
        // sum of the hours spent in play.
        playTimeText.Text = DefineDateTime.GetPlayTime(DefineDateTime.AddUnixTime_Seconds(player.created_at), ServerClock.Instance.GetNow());
        playerRankText.Text = $"ランク　{player.rank}";
        // The divisor is a float, so the fraction survives: 1500 metres give 1.50km.
        totalOrvelHeightText.Text = $"{done.altitude / MetresInKilometre:F2}km";
        totalUseBlockText.Text = $"{done.total_block:N0}個";
        totalTrickPointText.Text = $"{done.total_trick_point:N0}pt";
        totalMultiCountText.Text = Times(done.multi_total);
        totalRoomMatchCountText.Text = Times(done.multi_room_total);
        totalMVPText.Text = Times(done.multi_total_mvp);
        totalRankMatchCountText.Text = Times(done.rank_total_play);
        totalWinRankMatchCountText.Text = Times(done.rank_total_victory);
        maxWinningStreakText.Text = Times(done.rank_max_win_streak);
    }

    /// <summary>
    /// Groups the digits as the current culture does, so 1234 becomes 1,234回 where commas are used.
    /// </summary>
    private static string Times(int count) => $"{count:N0}回";
}
