namespace Orvel.Game;

/// <summary>What the sound of the game begins with.</summary>
public static class SoundSettings
{
    /// <summary>The cue sheets that are always loaded: common effects, those of battles and screens, and the lines that everybody has.</summary>
    public static readonly string[] BuiltinAssets = ["se_cmn", "se_builtin", "vsys_builtin"];
}
