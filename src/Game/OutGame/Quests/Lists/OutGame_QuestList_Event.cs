namespace Orvel.OutGame;

/// <summary>The quests of an event, with its points and its rewards.</summary>
public sealed class OutGame_QuestList_Event : QuestList_Base;
