namespace Orvel.InGame;

/// <summary>The displays of a battle that one player fights alone.</summary>
public sealed class SoloPlayGameUIManager : GameUIManager;
