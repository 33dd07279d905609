/*
 * Writes the whole HTML page for one gacha. Write takes the general odds from GachaOdds, adds
 * another list for each multi-roll button with a guaranteed minimum, and closes with notes on
 * cards that are replaced by others. AddOdds groups each list by rarity, highest first, and puts
 * the likeliest characters at the top.
 */
using System.Globalization;
using System.Net;
using System.Text;
using Orvel.Masters;
using Orvel.Server.Rules;

namespace Orvel.Server.Content;

/// <summary>The page that tells a gacha's odds: those by which the cards are drawn.</summary>
static class GachaPage
{
    public static string Write(World world, _SD_GachaCoreMaster gacha)
    {
        var text = new StringBuilder($"<html><body>\n<h1>{WebUtility.HtmlEncode(gacha.gacha_name)}</h1>\n");
        AddOdds(text, world, "出る仲間と、そのわりあいです。", GachaOdds.Of(world, gacha.ID));
        // A button needs both a guarantee and more than one roll to get its own list: one with 10
        // rolls and a minimum of 0 adds nothing.
        foreach (var button in world.Masters.Table<_SD_GachaButtonMaster>().Where(button => button.gacha_master_id == gacha.ID && button is { awake_guaranteed_min: > 0, roll_count: > 1 }))
            AddOdds(text, world, $"{button.roll_count}回引くとき、さいごの1人のわりあいです。", GachaOdds.Of(world, gacha.ID, button.awake_guaranteed_min));
        text.Append("<p>物語でこれから出会う仲間の番には、同じ★のほかの仲間が来ます。</p>\n");
        text.Append(CultureInfo.InvariantCulture, $"<p>はじめの{Gacha.FirstCards}人では、もういる仲間の番に、同じ★のまだいない仲間が来ます。</p>\n");
        return text.Append("</body></html>\n").ToString();
    }

    private static void AddOdds(StringBuilder text, World world, string lead, List<GachaChance> odds)
    {
        text.Append(CultureInfo.InvariantCulture, $"<p>{lead}</p>\n");
        foreach (var rarity in odds.GroupBy(chance => chance.Rarity).OrderByDescending(rarity => rarity.Key))
        {
            text.Append(CultureInfo.InvariantCulture, $"<p>★{rarity.Key}　{Percent(rarity.Sum(chance => chance.Chance))}</p>\n<ul>\n");
            foreach (var chance in rarity.OrderByDescending(chance => chance.Chance))
            {
                // Each character in the odds must have a row in the character table, or writing
                // the page fails here.
                var name = world.Masters.Table<_SD_CharaMaster>().Find(chance.CharacterId)!.name;
                text.Append(CultureInfo.InvariantCulture, $"<li>{WebUtility.HtmlEncode(name)}　{Percent(chance.Chance)}</li>\n");
            }
            text.Append("</ul>\n");
        }
    }

    /// <summary>
    /// Three decimals at most, without trailing zeros: 0.0123456 becomes "1.235％" and 0.03 becomes
    /// "3％".
    /// </summary>
    private static string Percent(double chance) => (chance * 100).ToString("0.###", CultureInfo.InvariantCulture) + "％";
}
