namespace Orvel.Game;

/// <summary>What the player can make louder or quieter for himself.</summary>
public enum SoundType
{
    Bgm = 0,
    Voice = 1,
    Se = 2,
}
