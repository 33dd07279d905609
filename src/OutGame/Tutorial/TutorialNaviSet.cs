using Orvel.Engine;
using Orvel.Game;
using CharaName = Orvel.Game.DefineTutorialQuotes.CharaName;

namespace Orvel.OutGame;

/// <summary>The words of who leads the player, with his name.</summary>
public sealed class TutorialNaviSet : Component
{
    private Label messageText = null!;
    private StoryNamePlate name = null!;
    private SceneObject next = null!;

    /// <summary>The plates of the speakers, by <see cref="CharaName"/>.</summary>
    private Sprite[] _plates = [];

    /// <summary>Without a page it is hidden.</summary>
    /// <param name="isTapAwaited">A tap anywhere leads on.</param>
    public void Show(TutorialPage? page, bool isTapAwaited)
    {
        Object.IsOn = page != null;
        if (page == null)
            return;
        messageText.Text = page.Text;
        next.IsOn = isTapAwaited;
        name.Show(DefineTutorialQuotes.CharacterNameOrPlayerName((int)page.Speaker), _plates[(int)page.Speaker]);
    }
}
