/*
 * Checks which lines a character may say on the home screen and how often. Each test puts its own
 * lines into the masters, and LinesOf builds a Home_Lines for one speaker and looks them up.
 */
using Orvel.Masters;
using Orvel.OutGame;

namespace Orvel.Game.Tests.OutGame;

public class HomeLinesTests : PartyTest
{
    private const int Friend = 10100400;

    /// <summary>The hero is a boy here, and nobody is close to anybody yet.</summary>
    [Theory]
    [InlineData(true, Friend, 0, 0, 0)]
    [InlineData(true, Friend, 2, 0, 0)]
    [InlineData(false, Hero, 2, 0, 0)]
    [InlineData(true, Hero, 1, 0, 0)]
    [InlineData(false, Friend, 0, 1, 0)]
    [InlineData(true, Friend, 0, 0, 10200100)]
    [InlineData(false, Friend, 0, 0, 10200400)]
    public void Characters_say_what_fits_the_player(bool isSaid, int speaker, int gender, int friendship, int about)
    {
        // The gender is asked for only when the hero speaks: 2 silences him but not the friend.
        // The last two rows need a character the player has, 10200100, and one he lacks, 10200400.
        MasterDataStore.Instance.Put(Line(1, speaker, gender: gender, friendship: friendship, about: about));

        Assert.Equal(isSaid, LinesOf(speaker).Next != null);
    }

    [Fact]
    public void A_line_with_a_limit_is_not_said_more_often()
    {
        MasterDataStore.Instance.Put(Line(1, Friend, limit: 2), Line(2, Friend, limit: 1));
        var lines = LinesOf(Friend);

        // The order is left to chance, hence the sorting.
        Assert.Equal([1, 1, 2], Enumerable.Range(0, 3).Select(_ => lines.Take()!.ID).Order());
        Assert.Null(lines.Take());
    }

    private static Home_Lines LinesOf(int speaker)
    {
        var lines = new Home_Lines(speaker);
        lines.LookUp();
        return lines;
    }

    /// <summary>
    /// Zero sets no condition, and a limit of 0 does not silence a line.
    /// </summary>
    private static _SD_HomeMessageMaster Line(int id, int speaker, int gender = 0, int friendship = 0, int about = 0, int limit = 0) => new()
    {
        ID = id, message_chara_id = speaker, required_gender = gender, required_friendship = friendship, condition_possess_chara = about, limit = limit,
        message_rate = 10, talk_message = "…", voice_chara_id = [], voice_id = [],
    };
}
