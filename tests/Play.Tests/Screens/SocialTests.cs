/*
 * Plays the dialogs of invitations, the secret word and the choice of a club as a player would,
 * then reads the account to see what was kept. Each test gives ScreenHere.Play a step that
 * arranges the account and a body that opens the screen; the taps follow from GameHere.Run or as
 * steps behind the body. The last two tests are about haste: they keep a finger tapping in one
 * place and expect that no club has been joined.
 */
using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.Play.Tests.Screens;

public class SocialTests
{
    private const string Pictures = "artifacts/screens/social_";

    /// <summary>
    /// The club_master_id of an account that has not chosen yet; the tests of the tapping finger
    /// expect to find it unchanged.
    /// </summary>
    private const int NoClub = 999;

    [Fact]
    public void A_new_player_accepts_the_invitation_of_a_friend() => ScreenHere.Play(
        static _ => { },
        static async screens =>
        {
            // Filled by the lambda below, which has to run before the script is put together, for
            // the script types this very code.
            var friend = "";
            ScreenHere.Account(account => friend = account.Meet("なぎ").Invite.invite_code);
            screens.CreateMenu<InviteTopMenuPresenter>();
            // The wrong code goes first: its refusal must leave the invitee's dialog usable, as
            // the right code is typed there without opening it anew.
            await GameHere.Run(
                "wait Button_inviter", "sleep 0.6", $"shot {Pictures}invite.png", "tap Button_inviter", "sleep 0.6", $"shot {Pictures}inviter.png", "tap Button_copy", "tap Button_share", "tap とじる", "gone InviterDialog",
                "tap Button_invitee", "tap code", "type WRONG", "tap 決定", "wait 入力した招待コードが見つかりませんでした。", "tap 閉じる", "gone DialogCommon",
                "tap code", $"type {friend}", "tap 決定", "wait なぎ", "sleep 0.5", $"shot {Pictures}friend.png", "tap ConfirmInviterUserDialog/Button_accept", "wait Dialog_CommonReceiveReward", "sleep 0.6", $"shot {Pictures}received.png", "tap Dialog_CommonReceiveReward/Button_ok", "gone InviteeDialog");
            ScreenHere.Account(static account => Assert.True(account.Invite.is_used_invite_code));
        });

    [Fact]
    public void An_inviter_reads_who_has_come_since_his_login() => ScreenHere.Play(
        static _ => { },
        static async screens =>
        {
            // Raised in the body and not in the arranging step, so a count remembered from the
            // login would not read 2人.
            ScreenHere.Account(static account => account.Invite = account.Invite with { invite_player_count = 2 });
            screens.CreateMenu<InviteTopMenuPresenter>();
            await GameHere.Run("tap Button_inviter", "wait 2人招待しました");
        });

    [Fact]
    public void A_secret_word_is_rewarded_once() => ScreenHere.Play(
        static _ => { },
        static async screens =>
        {
            var word = "";
            ScreenHere.Account(account => word = account.Content.SecretWords[0].Word);
            screens.CreateDialog<SecretWordDialog>();
            await GameHere.Run("tap word", $"type {word}", $"shot {Pictures}word.png", "tap 決定", "wait Dialog_CommonReceiveReward");
            // One entry exactly: none would mean that the word was not noted, two that it was
            // noted twice.
            ScreenHere.Account(static account => Assert.Single(account.Diary.Words));
        });

    /// <summary>
    /// An empty list of rewards must still bring up the message. Show is left running, since the
    /// tap on OK that closes it comes from the steps behind it.
    /// </summary>
    [Fact]
    public void What_brings_nothing_has_worked_all_the_same() => ScreenHere.Play(
        static _ => { }, static _ => ReceivedItems.Show([], "招待が完了しました！", "招待完了").Forget("the test"), "wait 招待が完了しました！", "sleep 0.5", $"shot {Pictures}without_rewards.png", "tap OK", "gone 招待完了");

    [Fact]
    public void Whoever_has_no_club_chooses_one_for_good() => ScreenHere.Play(
        Veteran.Arrange,
        static async _ =>
        {
            // Awaited only after the script: the taps below bring the choice to its end, so
            // awaiting it here would keep them from being sent.
            var choosing = ClubSelectSequencer.PlayAsync();
            // club1 is taken back with えらびなおす before club2 is confirmed, so the 2 read at the end
            // shows that the last choice counts.
            await GameHere.Run(
                "wait つぎへ", "sleep 0.5", $"shot {Pictures}clubs.png", "tap つぎへ", "sleep 0.3", "drag 800 960 300 960 0.1", "sleep 0.3", "tap Button_next", "wait club2", "sleep 0.6", $"shot {Pictures}club_choice.png",
                "tap club1", "tap えらびなおす", "gone Dialog_ClubSelectConfirmation", "tap club2", "sleep 0.6", "tap 決定", "wait よろしく！", "sleep 0.6", $"shot {Pictures}club.png", "tap よろしく！");
            await choosing;
            ScreenHere.Account(static account => Assert.Equal(2, account.Club.club_master_id));
        });

    /// <summary>つぎへ, OK, a club and 決定 lie under one finger.</summary>
    [Fact]
    public void Whoever_taps_the_explanation_of_the_clubs_away_joins_none_unread() => ScreenHere.Play(Veteran.Arrange, static async _ =>
    {
        ClubSelectSequencer.PlayAsync().Forget(nameof(ClubSelectSequencer));
        await GameHere.Run("wait つぎへ", "sleep 0.5", "tap つぎへ", "sleep 0.5");
        // Six seconds of tapping may lead through the explanation as far as the question. Finding
        // 決定 shows that he got there, NoClub that he has not answered.
        await GameHere.TapOn("つぎへ", seconds: 6);
        await GameHere.Run("wait 決定");
        ScreenHere.Account(static account => Assert.Equal(NoClub, account.Club.club_master_id));
    });

    /// <summary>He needs a moment to see that something else has come up, and another one for the question.</summary>
    [Fact]
    public void Whoever_turns_the_pages_calmly_and_taps_on_joins_no_club_unseen() => ScreenHere.Play(Veteran.Arrange, static async _ =>
    {
        ClubSelectSequencer.PlayAsync().Forget(nameof(ClubSelectSequencer));
        await GameHere.Run("wait つぎへ", "sleep 0.5", "tap つぎへ", "sleep 0.5");
        // The place is read once, so the finger stays there when the button gives way to something
        // else. Taps half a second apart make about seven in 3.8 seconds.
        await GameHere.TapOnAt(ScreenReader.PlaceToTouch("つぎへ")!.Value, seconds: 3.8f, pause: 0.5f);
        await GameHere.Run("sleep 1", "wait 決定");
        ScreenHere.Account(static account => Assert.Equal(NoClub, account.Club.club_master_id));
    });
}
