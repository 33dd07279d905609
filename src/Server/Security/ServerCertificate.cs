using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Orvel.Server.Storage;

namespace Orvel.Server.Security;

/// <summary>
/// By the key of this certificate players' clients know the server again, whatever its address is. The key lies among the
/// players' data: whoever moves that file moves the server.
/// </summary>
static class ServerCertificate
{
    private const int YearsToLive = 10;

    public static X509Certificate2 Of(Database database)
    {
        using var key = database.Transact(KeyOf);
        var now = DateTimeOffset.UtcNow;
        using var made = new CertificateRequest("CN=Orvel", key, HashAlgorithmName.SHA256).CreateSelfSigned(now.AddDays(-1), now.AddYears(YearsToLive));
        // Windows encrypts nothing with a key that lies only in memory: one that is loaded lies in its store until the certificate is disposed of.
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), password: null);
    }

    private static ECDsa KeyOf(Sql sql)
    {
        var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        if (sql.Value<byte[]>($"SELECT private_key FROM identity") is { } known)
            key.ImportPkcs8PrivateKey(known, out _);
        else
            sql.Run($"INSERT INTO identity VALUES ({key.ExportPkcs8PrivateKey()})");
        return key;
    }
}
