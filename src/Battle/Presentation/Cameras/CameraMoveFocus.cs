namespace Orvel.InGame;

/// <summary>What the effect camera goes to; the last kinds are followed when they move.</summary>
public enum CameraMoveFocus
{
    /// <summary>What the main camera shows; for a curve, the middle of the way.</summary>
    NORMAL = 0,
    ENEMY = 1,
    CHARA = 2,
    BETWEEN = 3,
    CHARA_UP = 4,
    ENEMY_ALWAYS = 5,
    CHARA_ALWAYS = 6,
    BETWEEN_ALWAYS = 7,

    /// <summary>Where the camera is.</summary>
    NOWPOS = 8,
}
