/*
 * Checks that a server which is killed while eight players clear quests still knows everything it
 * has answered. Each round starts a server process on the same folder, lets every Career compare
 * its own count with the server's, then has all of them play at once until the process is killed.
 * A Career lives through all rounds and carries over its key, its count and whether one answer is
 * still open. A last start checks what the final kill has left, and a separate test covers the
 * orderly end.
 */
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Server.Tests;

public class KillTests
{
    private const int FirstQuest = 11000010;
    private const int Players = 8;

    private static readonly int Kills = Environment.GetEnvironmentVariable("ORVEL_LONG_TESTS") == "1" ? 300 : 3;

    [Fact]
    public async Task A_server_killed_under_load_has_kept_everything_it_answered()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-kill-").FullName;
        var careers = Enumerable.Range(0, Players).Select(_ => new Career()).ToArray();
        for (var kill = 0; kill < Kills; kill++)
        {
            using var server = await ServerProcess.Start(folder);
            await Task.WhenAll(careers.Select(career => career.Check(server.Address)));
            // The kill comes 1 to 39 clears later, so that it hits a different moment of the work
            // each time.
            var enough = ClearsInAll() + Random.Shared.Next(1, 40);
            var playing = Task.WhenAll(careers.Select(career => career.PlayUntilCut(server.Address)));
            // The second condition ends the wait when all players have stopped by themselves, for
            // then the count would never get there.
            while (ClearsInAll() < enough && !playing.IsCompleted)
                await Task.Delay(1);
            server.Kill();
            // Waits until every player has noticed the cut, so that no count changes any more
            // before the next check. An unexpected error of a player comes out here, too.
            await playing;
        }
        using (var server = await ServerProcess.Start(folder))
            await Task.WhenAll(careers.Select(career => career.Check(server.Address)));
        // Reached only when all checks have passed, so the data of a failed run stays on the disk.
        Directory.Delete(folder, recursive: true);

        int ClearsInAll() => careers.Sum(career => career.Clears);
    }

    [Fact]
    public async Task A_program_with_a_server_in_it_ends_when_it_is_asked_to()
    {
        var folder = Directory.CreateTempSubdirectory("orvel-end-").FullName;
        using var server = await ServerProcess.Start(folder);
        Assert.True(server.EndsWhenAsked());
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>What one player has been told, to be compared with what the server remembers.</summary>
    private sealed class Career
    {
        private string _authKey = "";
        private int _clearsOfAccount;

        /// <summary>A clear was sent and its answer has not come: it may have counted or not, but not by half.</summary>
        private bool _isOneOpen;

        /// <summary>With those of accounts that have run out of stamina.</summary>
        public int Clears { get; private set; }

        public async Task Check(Uri address)
        {
            using var player = await Enter(address);
            var state = await player.State();
            var counted = state.quest_statuses!.Find(quest => quest.quest_id == FirstQuest)?.total_count ?? 0;
            // With five answered clears and one open, the server may say 5 or 6. Fewer would mean
            // an answered clear was lost.
            Assert.InRange(counted, _clearsOfAccount, _clearsOfAccount + (_isOneOpen ? 1 : 0));
            // Experience must fit the same count, so a clear is kept whole or not at all: 6 clears
            // make 180 for the player and 144 for each character.
            Assert.Equal(counted * 30, state.player!.exp);
            Assert.All(state.characters!, character => Assert.Equal(counted * 24, character.exp));
            (_clearsOfAccount, _isOneOpen) = (counted, false);
        }

        public async Task PlayUntilCut(Uri address)
        {
            try
            {
                using var player = await Enter(address);
                while (true)
                {
                    var log = (await player.Prepare(FirstQuest)).quest_log_id;
                    // Set before the request goes out and taken back only after the answer, so a
                    // kill in between leaves it set for the next Check.
                    _isOneOpen = true;
                    await player.Send(Endpoints.PostProcessQuestApi, new(log, 1, null, true, [], new InGameLog(use_skills: [])));
                    _isOneOpen = false;
                    _clearsOfAccount++;
                    Clears++;
                }
            }
            catch (HttpRequestException)
            {
                // The server has been killed.
            }
            catch (RefusedException refusal) when (refusal.Code == AppErrorCode_DEF.INSUFFICIENT_COUNT)
            {
                (_authKey, _clearsOfAccount) = ("", 0);
            }
        }

        /// <summary>
        /// Registers only when there is no key yet; otherwise the same account is used again after
        /// a restart. The caller disposes of the player.
        /// </summary>
        private async Task<TestPlayer> Enter(Uri address)
        {
            var player = new TestPlayer(address) { AuthKey = _authKey };
            await player.Enter();
            if (_authKey.Length == 0)
                _authKey = (await player.Send(Endpoints.RegisterAccountApi, new("トルニ", 1))).authkey;
            player.AuthKey = _authKey;
            await player.Login();
            return player;
        }
    }
}
