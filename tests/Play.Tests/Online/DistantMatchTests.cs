/*
 * Each test lets two scripted programs meet in a rank match, disturbs one after its first move,
 * and checks that both scripts still reach the points they wait for. The disturbance is either a
 * cut line, with the program running on, or a halted program, whose connections stay open but
 * silent. Printed lines tell the test when to act, and they must be heard in script order.
 */
using System.Text.RegularExpressions;

namespace Orvel.Play.Tests;

/// <summary>Two programs play a rank match, and one of them is in trouble.</summary>
[Collection(nameof(DistantMatchTests))]
public sealed partial class DistantMatchTests : IDisposable
{
    /// <summary>Until the two have met, their time runs far ahead of the wall.</summary>
    private const string Seek = """
        tap 対戦
        wait Button_rank 20
        text Button_rank
        sleep 2
        tap Button_rank
        tap Button_go
        wait つぎ 9000
        sleep 6
        drag 404 700 404 1000 0.1
        sleep 6
        text つぎ
        drag 404 700 404 1000 0.1

        """;

    /// <summary>
    /// HearFigures and the comparison rely on this order: tower, blocks and damage of player1, then
    /// the same of player2.
    /// </summary>
    private const string See = """

        wait タップしてつぎへ 60
        text player1/tower/value
        text player1/blocks/value
        text player1/damage/value
        text player2/tower/value
        text player2/blocks/value
        text player2/damage/value
        tap 540 300
        wait Menu_MatchTop 30

        """;

    /// <summary>
    /// xUnit makes a new instance for each test, so no two tests share this folder.
    /// </summary>
    private readonly PlayedProgram _files = new();

    public void Dispose() => _files.Dispose();

    [LongFact]
    public void Both_see_the_same_match_though_a_line_broke_in_it()
    {
        using var server = new FriendsServer(_files.Folder);
        using var loser = new DistantPlayer(server, $"""
            {Seek}
            sleep 20
            tap Button_Menu
            tap giveUp
            tap yes
            {See}
            wait 0pt
            quit
            """);
        using var winner = new DistantPlayer(server, $"""
            {Seek}
            wait 対戦終了 120
            tap OK
            {See}
            wait 30pt
            quit
            """);
        BringTogether(loser, winner);
        // Heard after the first drop, so the cut falls within a running match; it is mended long
        // before the script's 20 seconds are up and the loser gives up.
        loser.Hear(Turn());
        loser.Line.Cut();
        Thread.Sleep(TimeSpan.FromSeconds(3));
        loser.Line.Mend();

        var (lost, won) = (HearFigures(loser), HearFigures(winner));
        // Each program counts itself as player1, so the halves are swapped: if the winner prints 1
        // 2 3 4 5 6, the loser must print 4 5 6 1 2 3.
        Assert.Equal([.. won[3..], .. won[..3]], lost);
        loser.SeeOff();
        winner.SeeOff();
    }

    [LongFact]
    public void Who_stands_still_for_forty_seconds_has_lost()
    {
        using var server = new FriendsServer(_files.Folder);
        using var frozen = new DistantPlayer(server, $"""
            {Seek}
            {See}
            wait 0pt
            quit
            """);
        using var winner = new DistantPlayer(server, $"""
            {Seek}
            wait 対戦終了 30
            tap OK
            {See}
            wait 30pt
            quit
            """);
        BringTogether(frozen, winner);
        frozen.Hear(Turn());
        frozen.Freeze();
        Thread.Sleep(TimeSpan.FromSeconds(40));
        // Without this the script could not go on to its 0pt, and SeeOff would fail after three
        // minutes.
        frozen.Thaw();
        frozen.SeeOff();
        winner.SeeOff();
    }

    /// <summary>Whoever is early waits before the search, which would give him the computer.</summary>
    private static void BringTogether(DistantPlayer early, DistantPlayer late)
    {
        early.Hear(RankMatch());
        // The stop has to land between the printed label and the tap that follows it in Seek.
        early.Freeze();
        late.Hear(RankMatch());
        early.Thaw();
    }

    private static string[] HearFigures(DistantPlayer player) => [.. Enumerable.Range(0, 6).Select(_ => player.Hear(Figure()))];

    [GeneratedRegex("ランク")]
    private static partial Regex RankMatch();

    [GeneratedRegex("つぎ")]
    private static partial Regex Turn();

    /// <summary>
    /// Compared as text, thousands commas included: "1,250" fits, "30pt" does not.
    /// </summary>
    [GeneratedRegex("^[0-9,]+$")]
    private static partial Regex Figure();
}
