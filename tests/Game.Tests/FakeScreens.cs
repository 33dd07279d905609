/*
 * Stands in for both the screens and the error window of the network code, so that one list,
 * Shown, holds what happened in the order it happened. Tests set PlayerRetries beforehand and
 * compare Shown afterwards.
 */
namespace Orvel.Game.Tests;

/// <summary>Writes down what requests show the player, and answers error dialogs.</summary>
public sealed class FakeScreens : INetworkScreens, INetworkErrorWindow, IDisposable
{
    public List<string> Shown { get; } = [];

    public bool PlayerRetries { get; set; }

    public IDisposable ShowConnecting()
    {
        Shown.Add("connecting");
        // The same object serves as the handle, so disposing it notes "connected" as the end of
        // "connecting".
        return this;
    }

    public void Dispose() => Shown.Add("connected");

    public INetworkErrorWindow OpenErrorWindow() => this;

    public void Tell(string sentence) => Shown.Add(sentence);

    public void LeaveRoom() => Shown.Add("left room");

    public void SetupErrorDialog(long errorcode, string errortitle, string errormessage, bool isRetry) =>
        Shown.Add($"{errortitle} {errorcode}{(isRetry ? " retry?" : "")}");

    public void SetupErrorDialogWithoutErrorCode(string errortitle, string errormessage, bool isRetry) => Shown.Add(errortitle);

    public void SetUpErrorDialog_ToTitleCommon() => Shown.Add("error");

    /// <summary>
    /// The answer is ready at once, so a request goes on without a frame for the dialog.
    /// </summary>
    public Task<bool> WaitForRetry() => Task.FromResult(PlayerRetries);

    public Task Close()
    {
        Shown.Add("closed");
        return Task.CompletedTask;
    }

    public void GoToTitle() => Shown.Add("title");
}
