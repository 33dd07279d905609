/*
 * Checks the present box, from receiving single presents to the friends and souls that come out of
 * them. Presents are put on the account, either through Presents.Send or straight into its
 * transaction, and OutGame_PresentBoxUI is then opened and tapped through. What the player is told
 * is read from the dialogs in the scene, and what he has left from the account.
 */
using Orvel.Engine;
using Orvel.Masters;
using Orvel.Messages;
using Orvel.OutGame;
using Orvel.Server.Rules;

namespace Orvel.Play.Tests.Screens;

public class PresentTests
{
    private const int Friend = 10200400;

    [Fact]
    public void Presents_are_received_one_by_one_and_all_at_once() => ScreenHere.Play(
        static account => Presents.Send(account, "称号のお祝い", [new Item(RewardCategory.PLAYER_TITLE, 2, 1), new Item(RewardCategory.PLAYER_TITLE, 3, 1)]),
        static async screens =>
        {
            screens.CreateMenu<OutGame_PresentBoxUI>();
            // Two titles were sent as one present, so a single tap on うけとる must empty the box.
            await GameHere.Run("wait Button_all", "sleep 1", "tap うけとる", "sleep 1", "shot artifacts/screens/presents_titles.png", "tap Button_receive", "wait nothing", "sleep 1", "shot artifacts/screens/presents_none.png");

            ScreenHere.Account(static account =>
            {
                Presents.Send(account, "まつり屋台のおまけ", [new Item(RewardCategory.ITEM, KnownItem.Coin, 2_000_000)]);
                Presents.Send(account, "はじめまして", [new Item(RewardCategory.CHAR, Friend, 1), new Item(RewardCategory.ITEM, KnownItem.Orbs[0], 30)]);
            });
            // The screen is created again so that it lists the two presents sent since.
            screens.CreateMenu<OutGame_PresentBoxUI>();
            await GameHere.Run("sleep 1", "shot artifacts/screens/presents.png", "tap Button_all", "sleep 1", "shot artifacts/screens/presents_all.png", "tap Button_receive",
                "sleep 5", "tap 540 900", "sleep 3", "tap 540 900", "wait 仲間がきた！", "sleep 1", "shot artifacts/screens/presents_friend.png", "tap OK", "sleep 1");
            // The box is read through the same Presents.List that answers a request, so an empty
            // list means that nothing is left to offer.
            ScreenHere.Account(static account => Assert.Empty(Presents.List(account, new GetPresentRequest()).present_list!));
        });

    /// <summary>A box may hold many friends; the last one hides nothing that came with him.</summary>
    [Theory]
    [InlineData(true, Friend)]
    [InlineData(false, Friend, 10200100)]
    public void Who_goes_back_from_a_friend_has_seen_enough_of_the_others(bool isToldMore, params int[] friends) => ScreenHere.Play(
        account => Presents.Send(account, "はじめまして", [.. friends.Select(static id => new Item(RewardCategory.CHAR, id, 1)), new Item(RewardCategory.CHAR_SOUL, KnownItem.SoulPiece, 10)]),
        async screens =>
        {
            screens.CreateMenu<OutGame_PresentBoxUI>();
            // Back is pressed twice, once for the film and once for the introduction. With one
            // friend the souls sent along are then still announced; with two, the same Back passes
            // over the second friend and the souls as well.
            await GameHere.Run("tap Button_all", "tap Button_receive", "wait CharacterGetDirectionPrefab", "sleep 3", "key Back", "wait 仲間がきた！", "sleep 1", "key Back", "gone 仲間がきた！", "sleep 1",
                $"shot artifacts/screens/presents_left_{isToldMore}.png");
            Assert.Equal(isToldMore, Scenes.Find<Dialog_ReceiveSoul>() != null);
        });

    /// <summary>
    /// Souls and pieces are told apart by which of them is not zero: 10 and 0 name only souls, 0
    /// and 20 only pieces, 5 and 10 both.
    /// </summary>
    [Theory]
    [InlineData(10, 0, "ソウルになりました。")]
    [InlineData(0, 20, "ソウルのかけらになりました。")]
    [InlineData(5, 10, "ソウルと ソウルのかけらになりました。")]
    public void Whoever_has_a_friend_already_reads_what_came_instead(int souls, int pieces, string words) => ScreenHere.Play(static _ => { }, async screens =>
    {
        // The item takes the pieces before the souls, the other way round from the test's own
        // parameters.
        screens.CreateDialog<Dialog_ReceiveSoul>(dialog => dialog.SetData(new(RewardCategory.CHAR, Friend, 1, pieces, souls)));
        await GameHere.Run("sleep 1", $"shot artifacts/screens/presents_instead_{pieces}.png");
        // Just the last line is compared, so the text above it may change freely.
        Assert.EndsWith($"\n{words}", Scenes.Find("message")!.Get<Label>()!.Text);
    });

    /// <summary>
    /// The present ends five seconds after the account is arranged. The list has to be drawn within
    /// that time, and the eight seconds of sleep then carry the tap past the end while the entry
    /// still stands there.
    /// </summary>
    [Fact]
    public void A_present_whose_time_has_run_out_in_the_list_says_so_at_the_tap() => ScreenHere.Play(
        static account =>
        {
            var end = account.Now.UnixSeconds + 5;
            // Written straight into the transaction, because the present needs an end of its own
            // and the calls of Presents.Send in these tests give none.
            var present = new PlayerPresent(account.Transaction.NextId(), "きょうまで", 0, end, false, [new Item(RewardCategory.ITEM, KnownItem.Coin, 1)]);
            account.Transaction.Presents.Add(present.id, account.Id, MessageJson.Write(present));
        },
        static screens => screens.CreateMenu<OutGame_PresentBoxUI>(),
        "wait きょうまで", "shot artifacts/screens/presents_last_moment.png", "sleep 8", "tap うけとる", "wait Dialog_PresentboxExpired", "sleep 0.5", "shot artifacts/screens/presents_over.png", "key Back", "gone きょうまで");
}
