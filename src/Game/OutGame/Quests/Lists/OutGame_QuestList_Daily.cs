namespace Orvel.OutGame;

/// <summary>The quests that can be played once a day.</summary>
public sealed class OutGame_QuestList_Daily : QuestList_Base;
