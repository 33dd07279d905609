/*
 * Writes what characters say on the home screen, then the pages of help and the notices. The lines
 * are grouped by character, and AddLines writes a group together with one message that opens a
 * talk if StoryScenes has one for that character. The hero's lines are written twice, once for
 * each gender, with different voices and separate ranges of ids.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>What characters say on the home screen, and the pages of help and notices.</summary>
internal static class HomeRules
{
    private const int Hero = 10100100;

    public static void Make(MasterContent content, StoryScenes scenes)
    {
        // The second voice comes from the first protagonist record, which must therefore be in the
        // content before this runs.
        var otherHero = content.First<_SD_ProtagonistMaster>().voice_chara_id;
        foreach (var lines in content.Rows("home_lines").GroupBy(row => row.Int("chara_id")))
        {
            if (lines.Key == Hero)
            {
                // Both calls read the same rows and differ in voice, gender and first id. The
                // halves of the hundred must not overlap: lines from 1 with the talk at 49, and
                // lines from 51 with the talk at 99, which leaves 48 lines for each.
                AddLines(content, lines, scenes, Hero, gender: 1, firstId: 1);
                AddLines(content, lines, scenes, otherHero, gender: 2, firstId: 51);
            }
            else
                AddLines(content, lines, scenes, lines.Key, gender: 0, firstId: 1);
        }
        content.ForEach("help", row => content.Add(row, new _SD_HelpMaster
        {
            ID = row.Int("id"),
            category = row.Int("category"),
            category_name = row.Text("category_name"),
            name = row.Text("name"),
            display_id = row.Int("id"),
            URL = $"/webview/help/{row.Int("id")}",
        }));
        content.ForEach("notices", row =>
        {
            // A notice with priority 0 stays in the table without being published.
            if (row.Int("priority") > 0)
                content.Add(row, new _SD_NoticeMaster
                {
                    ID = row.Int("id"),
                    priority = row.Int("priority"),
                    start_at = row.Int("start_at"),
                    end_at = row.Int("end_at"),
                    url = $"/webview/notice/{row.Int("id")}",
                });
        });
    }

    /// <summary>The lines of one speaker, and the talk that a tap begins when it has been written.</summary>
    private static void AddLines(
        MasterContent content, IGrouping<int, CsvRow> lines, StoryScenes scenes, int voice, int gender, int firstId)
    {
        const int TalkRate = 10;
        var character = lines.Key;
        var id = character * 100 + firstId;
        // The ids follow the order of the rows, so a line put in between moves the ids of those
        // after it.
        content.ForEach(lines, row => content.Add(row, new _SD_HomeMessageMaster
        {
            ID = id++,
            message_chara_id = character,
            required_gender = gender,
            required_friendship = row.Int("friendship"),
            condition_possess_chara = row.Text("about").Length > 0 ? content.Names.Characters.Find(row, "about") : 0,
            message_rate = row.Int("weight"),
            message_type = row.Text("kind") == "tip" ? homemessagemaster_talk_type_DEF.TIPS : homemessagemaster_talk_type_DEF.TALK,
            talk_message = row.Text("text"),
            voice_chara_id = [voice],
            voice_id = [row.Int("voice_id")],
        }));
        if (!scenes.HasTalk(character))
            return;
        // The talk has no row of its own, so it is added under the speaker's first line. Its id is
        // fixed at 48 after the first, however many lines there are, and message_id names the talk
        // by the character.
        content.Add(lines.First(), new _SD_HomeMessageMaster
        {
            ID = character * 100 + firstId + 48,
            message_chara_id = character,
            required_gender = gender,
            message_rate = TalkRate,
            limit = homemessagemaster_limit_type_DEF.ONCE_LIMIT,
            message_type = homemessagemaster_talk_type_DEF.DISCUSSION,
            message_id = character,
            voice_chara_id = [0],
            voice_id = [0],
        });
    }
}
