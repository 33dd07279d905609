/*
 * Builds the voice list of a character from two sources: home messages, which Describe sorts under
 * a title and which are numbered here, and the character's own voices, which bring their names
 * along. GetCharaViceList is an iterator, so nothing is read before somebody enumerates it, and
 * each enumeration judges anew what is open.
 */
using Orvel.Game;
using Orvel.Masters;
using Line = Orvel.Game.CharacterVoiceManager_ListParam;

namespace Orvel.OutGame;

/// <summary>What a character says: at home first, then its own lines, and what the player has to do to hear them.</summary>
public static class CharacterVoices
{
    /// <summary>
    /// The bound itself counts: a line that requires 50 is already a friendship line.
    /// </summary>
    private const int FriendlyFrom = 50;

    public static IEnumerable<Line> GetCharaViceList(CharacterCard.CharacterCardData character)
    {
        var (masters, counts) = (MasterDataStore.Instance, new Dictionary<string, int>());
        // The order by ID decides which number a line gets under its title.
        foreach (var line in masters.GetHomeMessagesByChara(character.masterID).Where(x => x.voice_chara_id[0] == character.voiceId).OrderBy(static x => x.ID))
        {
            // A line left out here uses up no number, so the numbering has no gaps.
            if (Describe(line, character) is not { } found)
                continue;
            // Each title counts for itself: two lines of 日常会話 and one of 友好度セリフ become 日常会話1,
            // 日常会話2 and 友好度セリフ1.
            var number = counts[found.Title] = counts.GetValueOrDefault(found.Title) + 1;
            yield return new(line.voice_id[0], $"{found.Title}{number}", found.IsOpen, found.Hint);
        }
        // The ID decides only between voices with the same display_order.
        foreach (var voice in masters.GetCharaVoices(character.masterID).Where(static x => x.hidden_flag != 1).OrderBy(static x => (x.display_order, x.ID)))
        {
            var isOpen = character.favorability >= voice.required_friendship;
            yield return new(voice.voice_id, voice.voice_name, isOpen, isOpen ? "" : FriendshipHint(voice.required_friendship));
        }
    }

    /// <summary>
    /// The order of the cases matters. A DISCUSSION line that requires 50 or more is caught by the
    /// first one; below that it passes the second and counts as a line about the character itself.
    /// </summary>
    private static (string Title, bool IsOpen, string Hint)? Describe(_SD_HomeMessageMaster line, CharacterCard.CharacterCardData character)
    {
        var about = line.condition_possess_chara;
        if (about == 0 && line.required_friendship >= FriendlyFrom)
            return ("友好度セリフ", character.favorability >= line.required_friendship, FriendshipHint(line.required_friendship));
        if (about == 0 && line.message_type != homemessagemaster_talk_type_DEF.DISCUSSION)
            return ("日常会話", true, "");
        if (about == 0)
            about = character.masterID;
        // Null drops the line when the master data does not know the character it is about.
        // Otherwise it opens once the player owns that character.
        return MasterDataStore.Instance.GetCharaData(about, quiet: true) == null
            ? null
            : ("あの人について", PlayerDataStore.DataStore.Charas.Values.Any(x => x.character_master_id == about), "関連キャラ所持で開放");
    }

    private static string FriendshipHint(int friendship) => $"友好度{friendship}以上で開放";
}
