namespace Orvel.Game;

/// <summary>
/// The window that tells the player of a network error and offers the way back to the title, perhaps a retry too. Set up for several
/// calls, it offers the retry only if each of them can be repeated, and all get the same answer.
/// </summary>
public interface INetworkErrorWindow
{
    /// <summary>The message is followed by the code.</summary>
    void SetupErrorDialog(long errorcode, string errortitle, string errormessage, bool isRetry);

    void SetupErrorDialogWithoutErrorCode(string errortitle, string errormessage, bool isRetry);

    /// <summary>Says no more than that something went wrong.</summary>
    void SetUpErrorDialog_ToTitleCommon();

    /// <summary>Ends with the player's choice: true to retry.</summary>
    Task<bool> WaitForRetry();

    /// <summary>Hides the window; ends when it is gone.</summary>
    Task Close();

    /// <summary>Sends the game back to the title.</summary>
    void GoToTitle();
}
