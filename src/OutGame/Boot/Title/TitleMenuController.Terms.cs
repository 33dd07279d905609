using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

public sealed partial class TitleMenuController
{
    /// <summary>So long the title is seen before anything covers it.</summary>
    private const float TitleSeconds = 1;

    /// <summary>Ends when the player has agreed to the present terms. Whoever does not begins anew.</summary>
    public async Task ServiceTerm()
    {
        var version = AccountCredentials.ServiceTermVersion;
        if (AccountCredentials.AcceptedTermVersion == version)
            return;
        await Delay.RealSeconds(TitleSeconds, EndToken);
        var screens = Manager_MenuAndDialog.Instance;
        if (AccountCredentials.AcceptedTermVersion != AccountCredentials.NoTerms)
            await screens.Tell("更新確認", "利用規約、または\nプライバシーポリシーの\n更新があります。", "確認する");
        await screens.ShowDialog<Dialog_ServiceTermAgree>();
        if (AccountCredentials.AcceptedTermVersion == version)
            return;
        ToReboot.GoToReBoot();
        await Ending;
    }
}
