using System.Text;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>The JSON text of a downloaded master table, if it is the one that the server's list has promised.</summary>
public static class Decrypter
{
    private const char ByteOrderMark = '\uFEFF';

    /// <exception cref="InvalidDataException">It is damaged, or another one.</exception>
    public static string Decrypt(string path, Master promised) => Decrypt(File.ReadAllBytes(path), promised);

    /// <inheritdoc cref="Decrypt(string, Master)"/>
    public static string Decrypt(byte[] file, Master promised)
    {
        var json = MasterTableFile.Decode(file);
        return Path.GetFileName(promised.path) == MasterTableFile.NameOf(promised.name, json)
            ? Encoding.UTF8.GetString(json).TrimStart(ByteOrderMark)
            : throw new InvalidDataException($"This is not {promised.path}.");
    }
}
