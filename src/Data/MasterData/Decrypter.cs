using System.Text;
using Orvel.Masters;

namespace Orvel.Game;

public static class Decrypter
{
    private const char ByteOrderMark = '\uFEFF';

    /// <summary>The JSON text of a downloaded master table.</summary>
    public static string Decrypt(string path) => Encoding.UTF8.GetString(MasterTableFile.Decode(File.ReadAllBytes(path))).TrimStart(ByteOrderMark);
}
