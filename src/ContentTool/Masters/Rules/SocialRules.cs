/*
 * Turns each row of the clubs and titles tables into one record, with the row's id as the record's
 * ID.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Titles and clubs; their pictures have the same numbers as they.</summary>
internal static class SocialRules
{
    public static void Make(MasterContent content)
    {
        // Read once and given to each club, so all clubs share the term of the first term record,
        // which content must be able to supply here.
        var term = content.First<_SD_ClubTermMaster>().term_id;
        content.ForEach("clubs", row => content.Add(row, new _SD_ClubMaster
        {
            ID = row.Int("id"),
            name = row.Text("name"),
            term_id = term,
            image_id = row.Int("id"),
        }));
        content.ForEach("titles", row => content.Add(row, new _SD_PlayerBadgeMaster
        {
            ID = row.Int("id"),
            player_title_name = row.Text("name"),
            player_title_icon = row.Int("id"),
            player_title_text = row.Text("text"),
            player_title_rarity = row.Int("rarity"),
        }));
    }
}
