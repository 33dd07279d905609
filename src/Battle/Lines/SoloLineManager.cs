namespace Orvel.InGame;

/// <summary>The lines of a battle that one player fights alone.</summary>
public sealed class SoloLineManager : LineManager;
