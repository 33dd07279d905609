using System.Security.Cryptography;
using System.Text;

namespace Orvel.Server.Storage;

/// <summary>
/// Stands beside each document of a player: a single bit that a disk has changed can turn a name in it, and what stood under that name
/// would read as if it had never been there.
/// </summary>
static class Checksum
{
    /// <param name="name">Which one of the player's documents it is.</param>
    public static byte[] Of(long account, string name, byte[] json) => SHA256.HashData([.. Encoding.UTF8.GetBytes($"{account} {name} "), .. json]);

    /// <exception cref="InvalidDataException">It is not what was written.</exception>
    public static byte[] Check(byte[] json, bool isRight, long account) =>
        isRight ? json : throw new InvalidDataException($"A document of player {account} is damaged.");
}
