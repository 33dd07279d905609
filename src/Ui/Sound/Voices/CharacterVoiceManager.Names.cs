/*
 * Turns a character and a line id into the sheet to load and the cue to play from it.
 * VoicePreLoadRun requests the sheets by these names and then checks that each cue is there.
 */
using System.Globalization;
using static Orvel.Game.DefineAudio.SOUND_SUFFIX;

namespace Orvel.Game;

/// <summary>Where the lines of characters lie.</summary>
public sealed partial class CharacterVoiceManager
{
    /// <summary>The sheet that holds a line; the thousands of its id decide.</summary>
    public static string GetCueSheetName(int charcterId, int voiceId) => (voiceId / 1000) switch
    {
        1 or 2 => Suffix(BASE),
        3 or 8 => BeginningOf(charcterId) + Suffix(IN_GAME),
        4 or 7 => BeginningOf(charcterId) + Suffix(ADV),
        5 => BeginningOf(charcterId) + Suffix(OUT_GAME),
        6 => BeginningOf(charcterId) + Suffix(HOME),
        9 => Suffix(TUTORIAL),
        _ => BeginningOf(charcterId),
    };

    public static string GetCueName(int characterId, int voiceId) =>
        string.Create(CultureInfo.InvariantCulture, $"{BeginningOf(characterId)}_{voiceId:D4}");

    /// <summary>
    /// The array has to keep the order of the enum.
    /// </summary>
    private static string Suffix(DefineAudio.SOUND_SUFFIX suffix) => DefineAudio.SOUND_SUFFIXES[(int)suffix];

    private static string BeginningOf(int characterId) => string.Create(CultureInfo.InvariantCulture, $"vch_{characterId:D9}");
}
