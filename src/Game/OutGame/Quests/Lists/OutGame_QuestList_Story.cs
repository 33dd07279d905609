namespace Orvel.OutGame;

/// <summary>The quests of a chapter; when the story has been told, hard ones too.</summary>
public sealed class OutGame_QuestList_Story : QuestList_Base
{
    /// <summary>Shows the hard quests.</summary>
    public void ShowHardPage()
    {
    }
}
