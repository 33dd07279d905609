using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

/// <summary>Sets the game's clock anew when the machine has slept, and shows what the time has brought the player.</summary>
public sealed class ClockKeeper : PersistentSingleton<ClockKeeper>
{
    /// <summary>After a sleep the network needs a moment.</summary>
    private const double SecondsBetweenAttempts = 3;

    private bool _isAsking;

    protected override void OnFrame()
    {
        if (!_isAsking && ServerClock.Instance.IsInDoubt)
            Set().Forget(this);
    }

    /// <summary>Before the login the device's time will do.</summary>
    private async Task Set()
    {
        if (ApiCrypto.SessionToken == "")
        {
            ServerClock.Instance.SetFromDeviceTime();
            return;
        }
        _isAsking = true;
        var time = await Endpoints.TimeApi.SendAsync(null);
        if (time.IsError)
        {
            await Delay.RealSeconds(SecondsBetweenAttempts, EndToken);
        }
        else
        {
            ServerClock.Instance.SetTime(time.Data);
            await PlayerDataStore.SGetPlayerAsync(new GetPlayerRequest(player: true), ApiRequestHandling.NONE);
        }
        _isAsking = false;
    }
}
