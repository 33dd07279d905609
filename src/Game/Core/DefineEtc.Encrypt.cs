namespace Orvel.Game;

public static partial class DefineEtc
{
    /// <summary>
    /// Opens the master data and the texts that the server sends encrypted. Client and server share it;
    /// the environment variables ORVEL_CONTENT_KEY and ORVEL_CONTENT_IV set others.
    /// </summary>
    public static class Encrypt
    {
        public static readonly string Key = Environment.GetEnvironmentVariable("ORVEL_CONTENT_KEY") ?? "Qm7TzR2wLp9VbX4nKs8HdY3cJf6GtN1e";
        public static readonly string Iv = Environment.GetEnvironmentVariable("ORVEL_CONTENT_IV") ?? "Wd5Rk2PzXe8Lq4Tn";
    }
}
