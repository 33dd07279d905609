/*
 * Returns the HTML text of a page by its name, or null if there is none. Find passes names under
 * "gacha/" to GachaPage, which writes the odds from the master tables on each call; other names
 * are read afresh from "pages" in the content. AddOdds writes both the general odds and those of a
 * button with a guarantee.
 */
using System.Globalization;
using System.Net;
using System.Text;
using Microsoft.Extensions.FileProviders;
using Orvel.Masters;
using Orvel.Server.Rules;

namespace Orvel.Server.Content;

/// <summary>The short pages that the game shows: headings, paragraphs and lists in well-formed HTML.</summary>
sealed class Pages(World world, IFileProvider content)
{
    private const string GachaFolder = "gacha/";

    /// <param name="name">Such as "terms", "help/1010" or "gacha/1".</param>
    public string? Find(string name)
    {
        // What follows the prefix must be a number: "gacha/1" looks for gacha 1, and "gacha/x"
        // gives null without a look at the files.
        if (name.StartsWith(GachaFolder, StringComparison.Ordinal))
            return int.TryParse(name[GachaFolder.Length..], out var id) ? GachaPage(id) : null;
        if (content.GetFileInfo($"pages/{name}.html") is not { Exists: true } file)
            return null;
        using var text = new StreamReader(file.CreateReadStream());
        return text.ReadToEnd();
    }

    /// <summary>The odds that the cards are drawn by.</summary>
    private string? GachaPage(int id)
    {
        if (world.Masters.Table<_SD_GachaCoreMaster>().Find(id) is not { } gacha)
            return null;
        var text = new StringBuilder($"<html><body><h1>{WebUtility.HtmlEncode(gacha.gacha_name)}</h1>");
        AddOdds(text, "提供割合", GachaOdds.Of(world, id));
        // A button with a single roll is listed too if it guarantees a minimum.
        foreach (var button in world.Masters.Table<_SD_GachaButtonMaster>().Where(button => button.gacha_master_id == id && button.awake_guaranteed_min > 0))
            AddOdds(text, $"{button.roll_count}回のさいごの1枚", GachaOdds.Of(world, id, button.awake_guaranteed_min));
        return text.Append("</body></html>").ToString();
    }

    private void AddOdds(StringBuilder text, string heading, List<GachaChance> odds)
    {
        text.Append(CultureInfo.InvariantCulture, $"<h2>{heading}</h2>");
        foreach (var rarity in odds.GroupBy(chance => chance.Rarity).OrderByDescending(rarity => rarity.Key))
        {
            // P2 multiplies by 100 itself, so a sum of 0.03 must be passed as it is and shows as
            // "3.00 %".
            text.Append(CultureInfo.InvariantCulture, $"<h3>★{rarity.Key} {rarity.Sum(chance => chance.Chance):P2}</h3><ul>");
            foreach (var chance in rarity.OrderByDescending(chance => chance.Chance))
            {
                // A character without a row gives a null name, which HtmlEncode passes on, so its
                // entry shows only the chance.
                var name = world.Masters.Table<_SD_CharaMaster>().Find(chance.CharacterId)?.name;
                text.Append(CultureInfo.InvariantCulture, $"<li>{WebUtility.HtmlEncode(name)} {chance.Chance:P3}</li>");
            }
            text.Append("</ul>");
        }
    }
}
