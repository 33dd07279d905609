/*
 * Checks how written scores become notes, how faults in them are reported, and that a looped score
 * repeats evenly. Most tests put one line under Head and read the whole with Read, which supplies
 * a patch book with the single patch "beep". Notes are compared as pitch@start+length, with start
 * and length in beats.
 */
namespace Orvel.Engine.Tests;

public sealed class ScoreTests
{
    private const string Head = "key G major\ntempo 120\nplay A\ntrack lead beep from=G4\nsection A\nchords I | V7 | ii | I/3\n";

    /// <summary>
    /// Degree 1 is G4, or 67. A dash lengthens a note, a dot is a rest, and brackets share a beat.
    /// Over ii (A C E), "o" is the A at 69, "^3" the third chord tone E at 76, and "^4" the A above
    /// at 81. Over I/3, "o" is the bass note B at 71.
    /// </summary>
    [Theory]
    [InlineData("1 2 3 5", "67@0+1 69@1+1 71@2+1 74@3+1")]
    [InlineData("1' - b3 5,", "79@0+2 70@2+1 62@3+1")]
    [InlineData("[1 2] . 1 -", "67@0+0.5 69@0.5+0.5 67@2+2")]
    [InlineData("1 . . . | - . . .", "67@0+1")]
    [InlineData(". . . . | x - - - | o q ^3 ^4 | o . . .", "69@4+4 72@4+4 74@4+4 78@4+4 69@8+1 76@9+1 76@10+1 81@11+1 71@12+1")]
    public void Symbols_become_notes(string bars, string notes)
    {
        // The section has four chords and a track must fill all four bars, so missing ones are
        // added as rests.
        if (!bars.Contains('|'))
            bars += " | . . . . | . . . . | . . . .";
        else if (bars.Count(static sign => sign == '|') == 1)
            bars += " | . . . . | . . . .";
        var score = Read(Head + "lead " + bars);
        Assert.Equal(notes, string.Join(' ', score.Notes.Select(static note => FormattableString.Invariant($"{note.Pitch}@{note.Start}+{note.Length}"))));
    }

    [Theory]
    [InlineData("lead 1 2 3 4 | 1 | 2", "t.score(7,1): error : 3 bars do not fill 4.")]
    [InlineData("lead 1 2 3 8", "t.score(7,1): error : The bar '1 2 3 8' cannot be read.")]
    [InlineData("lead 1 [2 3 4", "t.score(7,1): error : A bracket is not closed.")]
    [InlineData("laed 1", "t.score(7,1): error : 'laed' is neither a setting nor a track.")]
    [InlineData("track bass bep", "t.score(7,1): error : No patch is called 'bep'. Did you mean 'beep'?")]
    [InlineData("track bass beep vol", "t.score(7,1): error : 'vol' is not a setting such as vol=-3.")]
    public void Faults_name_file_and_line(string line, string fault) =>
        Assert.Equal(fault, Assert.Throws<NotationException>(() => Read(Head + line)).Message);

    [Fact]
    public void Every_round_of_a_loop_sounds_like_the_one_before()
    {
        var player = new ScorePlayer(Read("tempo 120\nplay ( A )\ntrack lead beep room=30 echo=20\nsection A\nchords I\nlead 1 3 5 1'"));
        // One bar of four beats at tempo 120 lasts 2 s.
        var blocksPerRound = (int)Math.Round(2 / Sound.BlockSeconds);
        // The first two rounds are thrown away: room and echo carry sound over into the next round
        // and must settle before two rounds can be alike.
        Round();
        Round();
        Assert.Equal(Round(), Round(), static (one, other) => Math.Abs(one - other) < 0.001f);

        float[] Round()
        {
            var samples = new float[blocksPerRound * Sound.Block * 2];
            for (var start = 0; start < samples.Length; start += Sound.Block * 2)
                player.Next(samples.AsSpan(start, Sound.Block * 2));
            return samples;
        }
    }

    private static Score Read(string text)
    {
        // The patches are read first, because a track names its patch.
        var patches = new PatchBook();
        patches.Read("t.patch", "beep\n  sine env=0.01/0.05/0/0.05");
        return ScoreReader.Read("t.score", text, patches);
    }
}
