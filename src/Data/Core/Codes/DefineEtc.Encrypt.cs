using Orvel.Masters;

namespace Orvel.Game;

public static partial class DefineEtc
{
    /// <summary>Opens the master data and the texts that the server sends encrypted.</summary>
    public static class Encrypt
    {
        public static string Key => ContentKey.Key;

        public static string Iv => ContentKey.Iv;
    }
}
