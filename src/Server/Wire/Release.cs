using Orvel.Masters;

namespace Orvel.Server.Wire;

/// <summary>Which programs this server understands: those of its own release.</summary>
static class Release
{
    private static readonly Version Own = Version.Parse(typeof(Release).Assembly.GetName().Version!.ToString(fieldCount: 3));

    /// <exception cref="Refusal">The program is older or newer; the code says who has to update.</exception>
    public static void Check(string version)
    {
        if (!Version.TryParse(version, out var program) || program < Own)
            throw new Refusal(AppErrorCode_DEF.OLD_APP_VERSION, $"The program is of release '{version}', the server of {Own}: the program needs an update.");
        if (program > Own)
            throw new Refusal(AppErrorCode_DEF.NEW_APP_VERSION, $"The program is of release {version}, the server of {Own}: the server needs an update and a new start.");
    }
}
