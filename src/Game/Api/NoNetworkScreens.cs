/*
 * Plays every part of the network screens with one object: it is the connecting sign, the error
 * window and the handle that ends the sign. Errors only go to the log, and WaitForRetry is done at
 * once with false, so nobody is asked and no retry is chosen.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>Stands in until the screens are there: shows nothing and takes every error for the way to the title.</summary>
internal sealed class NoNetworkScreens : INetworkScreens, INetworkErrorWindow, IDisposable
{
    public IDisposable ShowConnecting() => this;

    public Task<INetworkErrorWindow> OpenErrorWindow() => Task.FromResult<INetworkErrorWindow>(this);

    public void LeaveRoom()
    {
    }

    public void UpdatePlayerSummary()
    {
    }

    public void SetupErrorDialog(long errorcode, string errortitle, string errormessage, bool isRetry) =>
        Log.Error($"{errortitle}: {errormessage} ({errorcode})");

    public void SetupErrorDialogWithoutErrorCode(string errortitle, string errormessage, bool isRetry) =>
        Log.Error($"{errortitle}: {errormessage}");

    public void SetUpErrorDialog_ToTitleCommon() => Log.Error("A request has failed.");

    public Task<bool> WaitForRetry() => Task.FromResult(false);

    public Task Close() => Task.CompletedTask;

    public void GoToTitle()
    {
    }

    /// <summary>
    /// Stays empty because ShowConnecting hands out this same object, which has to serve again
    /// after it is disposed.
    /// </summary>
    public void Dispose()
    {
    }
}
