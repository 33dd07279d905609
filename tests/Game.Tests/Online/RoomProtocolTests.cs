/*
 * Checks that a message whose announced length is far too large is first treated as incomplete,
 * then refused once LongestMessage bytes have followed.
 */
using System.Buffers;

namespace Orvel.Game.Tests;

public class RoomProtocolTests
{
    [Fact]
    public void A_message_without_end_is_not_heard_out()
    {
        // Seven bits a byte, lowest first: 2,147,483,647.
        byte[] announces2Gigabytes = [0xFF, 0xFF, 0xFF, 0xFF, 0x07];
        Assert.False(HasWhole(announces2Gigabytes));
        Assert.Throws<InvalidDataException>(() => HasWhole([.. announces2Gigabytes, .. new byte[RoomProtocol.LongestMessage]]));
    }

    private static bool HasWhole(byte[] arrived)
    {
        var input = new ReadOnlySequence<byte>(arrived);
        return new RoomProtocol().TryParseMessage(ref input, null!, out _);
    }
}
