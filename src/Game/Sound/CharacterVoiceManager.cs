using System.Globalization;

namespace Orvel.Game;

/// <summary>What a character can say: where the lines lie, and a list of them to play one by one.</summary>
public sealed class CharacterVoiceManager
{
    /// <summary>The sheet that holds a line; the thousands of its id decide.</summary>
    public static string GetCueSheetName(int charcterId, int voiceId) => (voiceId / 1000) switch
    {
        1 or 2 => DefineAudio.SOUND_SUFFIXES[(int)DefineAudio.SOUND_SUFFIX.BASE],
        3 or 8 => SheetOf(charcterId, DefineAudio.SOUND_SUFFIX.IN_GAME),
        4 or 7 => SheetOf(charcterId, DefineAudio.SOUND_SUFFIX.ADV),
        5 => SheetOf(charcterId, DefineAudio.SOUND_SUFFIX.OUT_GAME),
        6 => SheetOf(charcterId, DefineAudio.SOUND_SUFFIX.HOME),
        9 => DefineAudio.SOUND_SUFFIXES[(int)DefineAudio.SOUND_SUFFIX.TUTORIAL],
        _ => BeginningOf(charcterId),
    };

    public static string GetCueName(int characterId, int voiceId) =>
        string.Create(CultureInfo.InvariantCulture, $"{BeginningOf(characterId)}_{voiceId:D4}");

    private static string SheetOf(int characterId, DefineAudio.SOUND_SUFFIX suffix) =>
        BeginningOf(characterId) + DefineAudio.SOUND_SUFFIXES[(int)suffix];

    private static string BeginningOf(int characterId) => string.Create(CultureInfo.InvariantCulture, $"vch_{characterId:D9}");
}
