namespace Orvel.OutGame;

/// <summary>The quests of a training place.</summary>
public sealed class OutGame_QuestList_Training : QuestList_Base;
