namespace Orvel.Game;

/// <summary>Names and numbers of everything that sounds.</summary>
public static partial class DefineAudio
{
    public enum SOUND_CATEGORY
    {
        BGM = 0,
        VOICE = 1,
        SE = 2,
    }

    public enum SOUND_SUFFIX
    {
        BASE = 0,
        IN_GAME = 1,
        ADV = 2,
        OUT_GAME = 3,
        HOME = 4,
        TUTORIAL = 5,
        MAX = 6,
    }

    public enum Kind
    {
        BGM = 0,
        VOICE = 1,
        SE = 2,
    }

    public enum PlayType
    {
        Ones = 0,
        Loop = 1,
    }

    /// <summary>How fast effects are played; this is the speed they were made for.</summary>
    public const float PLAY_SPEED_MODE_NORMAL = 0.1f;

    public const float PLAY_SPEED_MODE_HALFTIMES = 0.15f;
    public const float PLAY_SPEED_MODE_3TIMES = 0.3f;

    /// <summary>From these time scales on, battles play effects faster.</summary>
    public const float PLAY_SPEED_HALFTIMES = 1.5f;

    public const float PLAY_SPEED_3TIMES = 3;

    /// <summary>The sheet of lines that everybody has, what the sheets of a character end in, and the sheet of the tutorial.</summary>
    public static readonly string[] SOUND_SUFFIXES = ["vsys_builtin", "_in", "_adv", "_out", "_home", "vsys_tutorial"];

    /// <summary>Parts of the names of all sound files that must be there before the player can begin.</summary>
    public static readonly string[] FIRST_DOWNLOAD_SOUND =
    [
        "bgm_out", "bgm_adv", "se_mot", "se_hit", "vsys_builtin", "se_cmn", "bgm_in_raid", "10100100", "10100200", "10100300", "10100400",
    ];

    /// <summary>The sheets that every screen needs.</summary>
    public static readonly string[] FIRST_PRELOAD_SOUND = ["se_cmn"];
}
