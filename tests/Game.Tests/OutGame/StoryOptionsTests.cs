/*
 * Checks the small notations in story rows: option cells, text parameters and conditions. Faulty
 * options are reported through the log and skipped, while the rest of the cell still takes effect.
 */
using Orvel.Engine;
using Orvel.OutGame;

namespace Orvel.Game.Tests;

/// <summary>The cells that people write into the rows of a story.</summary>
public sealed class StoryOptionsTests : GameTest
{
    [Theory]
    [InlineData("x=10,fx=true", 10, true, "")]
    [InlineData("x=1,y", 1, false, "このオプションは無効です:y")]
    [InlineData("x=1,x=far", 1, false, "xの値は無効です数値で入力してください:far")]
    [InlineData("fx=yes,x=2", 2, false, "fxの値は無効ですtrueかfalseを入力してください:yes")]
    public void What_makes_no_sense_is_told_and_changes_nothing(string cell, float x, bool isFlipped, string fault)
    {
        var (place, flip, said) = (0f, false, "");
        // Log is shared by the whole process, so level and sink are put back even if reading
        // throws.
        var (level, sink) = (Log.Level, Log.Sink);
        (Log.Level, Log.Sink) = (LogLevel.Error, (_, line) => said += line);
        // In "x=1,x=far" the bad second value leaves x at 1.
        try { new StoryOptions().Number("x", value => place = value).Truth("fx", value => flip = value).Read(cell); }
        finally { (Log.Level, Log.Sink) = (level, sink); }
        Assert.Equal((x, isFlipped, fault), (place, flip, said));
    }

    [Fact]
    public void Texts_and_conditions_know_the_parameters()
    {
        var parameters = new StoryParameters([new("player_name", "String", "ミナモ"), new("gender", "Int", "2")]);
        Assert.Equal("ミナモ！ ミナモ！", parameters.Fill("<param=player_name>！ <param=player_name>！"));
        // A missing condition counts as met.
        Assert.True(parameters.Meet("gender=2") && parameters.Meet(null) && !parameters.Meet("gender=1"));
    }
}
