using System.Globalization;
using System.Net;
using System.Text;
using Orvel.Masters;
using Orvel.Server.Rules;

namespace Orvel.Server.Content;

/// <summary>The short pages that the game shows: headings, paragraphs and lists in well-formed HTML.</summary>
sealed class Pages(World world)
{
    private const string GachaFolder = "gacha/";

    /// <param name="name">Such as "terms" or "gacha/1".</param>
    public string? Find(string name)
    {
        if (name.StartsWith(GachaFolder, StringComparison.Ordinal))
            return int.TryParse(name[GachaFolder.Length..], out var id) ? GachaPage(id) : null;
        using var file = typeof(Pages).Assembly.GetManifestResourceStream($"pages/{name}.html");
        return file is null ? null : new StreamReader(file).ReadToEnd();
    }

    /// <summary>The odds that the cards are drawn by.</summary>
    private string? GachaPage(int id)
    {
        if (world.Masters.Table<_SD_GachaCoreMaster>().Find(id) is not { } gacha)
            return null;
        var text = new StringBuilder($"<html><body><h1>{WebUtility.HtmlEncode(gacha.gacha_name)}</h1>");
        AddOdds(text, "提供割合", GachaOdds.Of(world, id));
        foreach (var button in world.Masters.Table<_SD_GachaButtonMaster>().Where(button => button.gacha_master_id == id && button.awake_guaranteed_min > 0))
            AddOdds(text, $"{button.roll_count}回のさいごの1枚", GachaOdds.Of(world, id, button.awake_guaranteed_min));
        return text.Append("</body></html>").ToString();
    }

    private void AddOdds(StringBuilder text, string heading, List<GachaChance> odds)
    {
        text.Append(CultureInfo.InvariantCulture, $"<h2>{heading}</h2>");
        foreach (var rarity in odds.GroupBy(chance => chance.Rarity).OrderByDescending(rarity => rarity.Key))
        {
            text.Append(CultureInfo.InvariantCulture, $"<h3>★{rarity.Key} {rarity.Sum(chance => chance.Chance):P2}</h3><ul>");
            foreach (var chance in rarity.OrderByDescending(chance => chance.Chance))
            {
                var name = world.Masters.Table<_SD_CharaMaster>().Find(chance.CharacterId)?.name;
                text.Append(CultureInfo.InvariantCulture, $"<li>{WebUtility.HtmlEncode(name)} {chance.Chance:P3}</li>");
            }
            text.Append("</ul>");
        }
    }
}
