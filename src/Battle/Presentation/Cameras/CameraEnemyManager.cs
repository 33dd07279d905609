namespace Orvel.InGame;

/// <summary>Shakes the camera of the enemies.</summary>
public sealed class CameraEnemyManager : CameraShaker;
