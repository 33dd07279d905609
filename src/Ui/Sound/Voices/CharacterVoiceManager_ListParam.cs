/*
 * Keeps one voice entry in four captured constructor values, which the two setters change in place
 * and which equality, hash and text read. It is a struct, so a setter called on a copy leaves the
 * stored entry as it was until the copy is written back.
 */
namespace Orvel.Game;

/// <summary>A line in a list that the player can listen to.</summary>
public struct CharacterVoiceManager_ListParam(int voiceId, string titleName, bool canVoicePlay, string possibleTitle)
    : IEquatable<CharacterVoiceManager_ListParam>
{
    public readonly int VoiceID => voiceId;

    public readonly string TitleName => titleName;

    public readonly bool CanVoicePlay => canVoicePlay;

    /// <summary>What the player has to do to hear it.</summary>
    public readonly string PossibleTitle => possibleTitle;

    public void SetCanNotPlayVoiceParam() => canVoicePlay = false;

    public void SetVoicePossibleTitle(string title) => possibleTitle = title;

    public readonly bool Equals(CharacterVoiceManager_ListParam other) =>
        (voiceId, titleName, canVoicePlay, possibleTitle) == (other.VoiceID, other.TitleName, other.CanVoicePlay, other.PossibleTitle);

    public override readonly bool Equals(object? obj) => obj is CharacterVoiceManager_ListParam other && Equals(other);

    /// <summary>
    /// Uses the same four values as Equals, so equal entries hash alike; after a setter, an entry
    /// no longer matches what was stored under its former values.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(voiceId, titleName, canVoicePlay, possibleTitle);

    public override readonly string ToString() =>
        $"ID:{voiceId},再生可能？:{canVoicePlay},Title:{OrNone(titleName)},開放条件:{OrNone(possibleTitle)}";

    /// <summary>
    /// Null and empty print alike, though Equals tells them apart.
    /// </summary>
    private static string OrNone(string text) => string.IsNullOrEmpty(text) ? "None" : text;
}
