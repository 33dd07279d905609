/*
 * Turns a voice cell into a cue name and plays it. GetVoiceCueInfo splits the cell at commas,
 * TryRead fills in the numbers of speaker and line, and CharacterVoiceManager makes the names from
 * both. Play answers null without a cue or an AudioManager.
 */
using System.Globalization;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Reads who says which line: "chara=10100400,id=4180".</summary>
internal static class StoryVoice
{
    public static SoundPlayback? Play(string voice) =>
        GetVoiceCueInfo(voice) is ({ } cue, _) ? AudioManager.InstanceOrNone?.PlayVoice(cue, 1) : null;

    /// <summary>The cue and its sheet; neither where the last part makes no sense.</summary>
    public static (string? Cue, string? Sheet) GetVoiceCueInfo(string voice)
    {
        var (speaker, line, isUnderstood) = (0, 0, false);
        foreach (var part in voice.Split(','))
        {
            // Each part sets the flag anew, so the last one decides: "foo,id=5" gives a cue with
            // speaker 0, "id=5,foo" gives none.
            isUnderstood = TryRead(part, "chara", ref speaker) || TryRead(part, "id", ref line);
            if (!isUnderstood)
                Log.Error($"このボイス設定は無効です:{part}");
        }
        return isUnderstood ? (CharacterVoiceManager.GetCueName(speaker, line), CharacterVoiceManager.GetCueSheetName(speaker, line)) : (null, null);
    }

    private static bool TryRead(string part, string key, ref int number)
    {
        if (!part.StartsWith($"{key}=", StringComparison.Ordinal))
            return false;
        var value = part[(key.Length + 1)..];
        if (int.TryParse(value, CultureInfo.InvariantCulture, out var read))
            number = read;
        else
            Log.Error($"{key}の値は無効です数値で入力してください:{value}");
        // True means that the key was matched; a value that is no number is logged and leaves the
        // old one.
        return true;
    }
}
