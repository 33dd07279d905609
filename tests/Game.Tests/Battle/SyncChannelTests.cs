/*
 * Lets two sync channels talk over a line that loses messages, with a clock moved by hand, and
 * checks that each record arrives once and in order. What one channel writes is handed to the
 * other's Read, or dropped to play a broken connection.
 */
using Orvel.Engine;
using Orvel.InGame;

namespace Orvel.Game.Tests.Battle;

public sealed class SyncChannelTests : GameTest
{
    /// <summary>The opponent's game is still loading, or the connection breaks.</summary>
    [Fact]
    public void What_nobody_heard_is_said_again_and_arrives_once_in_its_order()
    {
        // The wall clock is shared by the whole game, so it is put back in the finally block even
        // when the test fails.
        var (wall, clock) = (Clock.Wall, new HandClock());
        Clock.Wall = clock;
        try
        {
            var (own, other) = (new SyncChannel(), new SyncChannel());
            own.Send(new ShareGameData_PlayerInfo(1));
            // The results of these two writes are thrown away: records 1 and 2 are lost on their
            // first way.
            own.Write();
            own.Send(new ShareGameData_PlayerInfo(2));
            own.Write();
            var heard = new List<int>();
            for (clock.Seconds = 2; clock.Seconds < 12; clock.Seconds++)
            {
                if (clock.Seconds == 5)
                    own.Send(new ShareGameData_PlayerInfo(3));
                other.Read(own.Write());
                // Answers get back only at seconds 3, 6 and 9. In between the sender may repeat
                // itself, and the receiver must not hand out a record twice.
                if (clock.Seconds % 3 == 0)
                    own.Read(other.Write());
                while (other.TryTake(out var record))
                    heard.Add(((ShareGameData_PlayerInfo)record!).seed);
            }
            Assert.Equal([1, 2, 3], heard);
        }
        finally { Clock.Wall = wall; }
    }

    private sealed class HandClock : TimeProvider
    {
        public long Seconds { get; set; }

        /// <summary>
        /// One tick is one second, so Seconds can serve as the time stamp itself.
        /// </summary>
        public override long TimestampFrequency => 1;

        public override long GetTimestamp() => Seconds;
    }
}
