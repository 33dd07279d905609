using Orvel.Engine;

namespace Orvel.Game;

/// <summary>The server's permission for this installation: whatever it answers to the first request. It is kept like other secrets.</summary>
public static partial class Ludria
{
    private const string TokenKey = "token.ludria";
    private const int AUTH_FIRSTBOOT_MAX_RETRY_COUNT = 3;

    private static Task<bool>? _authentication;

    public static bool Auth_IsAuthenticated => Token != "";

    private static string Token
    {
        get => AccountCredentials.GetProtectedString(TokenKey);
        set => AccountCredentials.SetProtectedString(TokenKey, value);
    }

    /// <summary>Asks for the permission where there is none; true when there is one. A server that doesn't answer is asked again after 2, 4 and 8 seconds.</summary>
    public static Task<bool> Auth_AttemptAuthenticationIfNeed()
    {
        if (_authentication is not { IsCompleted: false })
            _authentication = Authenticate();
        return _authentication;
    }

    public static void Auth_Logout() => AccountCredentials.DeleteProtectedKey(TokenKey);

    private static async Task<bool> Authenticate()
    {
        for (var retry = 0; !Auth_IsAuthenticated; retry++)
        {
            if (retry > 0)
                await Delay.RealSeconds(1 << retry);
            var answer = await Http.Post(new Uri(ApiCrypto.ApiBaseAddress!, "boot").AbsoluteUri, null, "some boot data");
            if (answer.Outcome == WebOutcome.Success)
                Token = answer.Text;
            else if (retry == AUTH_FIRSTBOOT_MAX_RETRY_COUNT)
                return false;
        }
        return true;
    }
}
