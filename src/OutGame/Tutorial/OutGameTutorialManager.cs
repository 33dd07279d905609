namespace Orvel.Game;

/// <summary>Leads a new player into the game.</summary>
public partial class OutGameTutorialManager
{
    private const string FirstName = "トルニ";

    /// <summary>Opens an account for a player who has none. Whoever cannot get one tries again from the title.</summary>
    /// <param name="onHackTransition">Called when this leads somewhere by itself.</param>
    public static async Task StartManagementIfNeededAsync(Action? onHackTransition)
    {
        var isThere = AccountCredentials.HasAccount()
            || await AccountService.RegisterAsync(FirstName, DefineEtc.PLAYER_GENDER.MALE) && await AccountService.EnterAsync();
        if (!isThere)
        {
            onHackTransition?.Invoke();
            ToReboot.GoToReBoot();
            return;
        }
        Tutorial.Instance.Load();
        if (Tutorial.Instance.IsInTutorial)
            Tutorial.Instance.SetStep(Tutorial.PROGRESS_STEP.NO_TUTORIAL).Save();
    }
}
