using System.Collections;
using Orvel.OutGame;

namespace Orvel.Game;

/// <summary>Tells stories once more, for the list of those that the player has heard.</summary>
public static class StoryReplay
{
    /// <summary>Leads into the story and back to the list.</summary>
    /// <param name="isStory">It stands on the list's page of chapters, not on that of events.</param>
    public static IEnumerator Tell(int story, bool isStory)
    {
        var back = new ToOutGame();
        back.SetToMenuPath_ADV(DefineOutGameUI.SCENARIO, isStory);
        ToAdventure.SetToOutGame(back, story);
        return ToAdventure.GoToAdventure(AdvStoryMainGame.DestinationAfterAdventure.ToOutGame);
    }
}
