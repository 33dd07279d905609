using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using SkiaSharp;

namespace Orvel.ContentTool;

/// <summary>Makes the pictures that the game asks for by names of its own, as content/art/sprites.json lists them.</summary>
public sealed class NamedSprites(ArtKit kit, RuleValues values, SpriteCatalogue catalogue)
{
    /// <summary>What the name of a picture ends with that shows the girl where the other one shows the boy.</summary>
    private const string GirlEnding = "_girl";

    private const string Id = "id";

    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public void Add(string file)
    {
        var text = File.ReadAllText(file);
        foreach (var (atlas, rules) in ArtJson.Parse<Dictionary<string, JsonElement[]>>(file, text))
        {
            foreach (var rule in rules)
            {
                var line = ArtJson.LineOf(text, rule.GetRawText());
                try
                {
                    Add(atlas, JsonObject.Create(rule)!, $"{Path.GetFileName(file)}({line})");
                }
                catch (InvalidDataException fault)
                {
                    throw new ContentException(file, line, $"{atlas}: {fault.Message}");
                }
            }
        }
    }

    private void Add(string atlas, JsonObject rule, string place)
    {
        if (Take(rule, "like") is { } other)
        {
            if (Take(rule, "blur") is { } radius)
                catalogue.Blur(atlas, other.GetValue<string>(), radius.GetValue<int>());
            else
                catalogue.Share(atlas, other.GetValue<string>());
            return;
        }

        Take(rule, "number");
        var names = Take(rule, "name") switch
        {
            JsonArray several => several.Select(name => name!.GetValue<string>()).ToArray(),
            { } one => [one.GetValue<string>()],
            null => throw new InvalidDataException("A rule needs a name."),
        };
        var fillings = values.Fillings(Take(rule, "rows")?.GetValue<string>(), Take(rule, "each")?.Deserialize<JsonElement>()).ToArray();
        if (names[0].Contains($"{{{Id}"))
            CheckIds(fillings.Select(static x => x.Row).OfType<CsvRow>().Distinct());
        var picture = rule.ToJsonString(Plain);
        foreach (var (fill, row) in fillings)
        {
            try
            {
                if (Add("", showsGirl: false))
                    Add(GirlEnding, showsGirl: true);
            }
            catch (InvalidDataException fault) when (row != null)
            {
                throw new ContentException(row.File, row.Line, $"{fault.Message} This row needs the picture {fill(names[0])}, by {place}.");
            }

            bool Add(string ending, bool showsGirl)
            {
                var (recipe, isSceneWithHero) = Recipe(fill(atlas), fill(picture), showsGirl);
                foreach (var name in names)
                    catalogue.Add(fill(atlas), recipe with { Name = fill(name) + ending });
                return isSceneWithHero;
            }
        }
    }

    /// <summary>An id that stands twice would else be told as a picture that does.</summary>
    private static void CheckIds(IEnumerable<CsvRow> rows)
    {
        if (rows.GroupBy(static row => row.Text(Id)).FirstOrDefault(static same => same.Count() > 1)?.ToArray() is [var first, var second, ..])
            throw second.Fault(Id, $"{first.Place} has the same");
    }

    private (SpriteRecipe Recipe, bool IsSceneWithHero) Recipe(string atlas, string text, bool showsGirl)
    {
        using var bench = new Workbench(kit, showsGirl);
        var rule = ArtJson.Parse<PictureRule>(text);
        var recipe = Draw(rule, bench);
        if (rule != new PictureRule { File = rule.File, Icon = rule.Icon })
            bench.Note(text);
        if (rule.Wash is { } wash)
            recipe = recipe with { Work = recipe.Work.Wash(Paints.Colour(wash[0].GetString()!), wash[1].GetSingle()) };
        if (rule.Cut != null || rule.Round > 0)
            recipe = recipe.Cut(rule.Cut is [var x, var y, var width, var height] ? SKRect.Create(x, y, width, height) : recipe.Nominal, rule.Round);
        if (rule.Band is [var number, var count])
            recipe = recipe.Band(number, count);
        return (recipe.Enlarge(rule.Scale) with { Group = atlas, Fingerprint = bench.Fingerprint }, bench.IsSceneWithHero);
    }

    private static SpriteRecipe Draw(PictureRule rule, Workbench bench)
    {
        var composer = new Composer(bench);
        if (rule.File != null || rule.Icon != null)
        {
            var (drawing, colours) = rule.Icon == null ? (bench.Drawing(rule.File!), null) : bench.Icon(rule.Icon);
            return SpriteRecipe.Of(drawing, rule.Colours == null ? colours : composer.Colours(rule.Colours));
        }

        var work = rule switch
        {
            { Banner: { } picture } => composer.Picture(picture, rule.Without, rule.Only, rule.Write),
            { Layers: { } layers, View: [var x, var y, var width, var height] } => composer.Compose(SKRect.Create(x, y, width, height), layers),
            _ => throw new InvalidDataException("A rule needs one of the words file, icon or banner, or view with layers."),
        };
        return new SpriteRecipe(work, work.Window);
    }

    private static JsonNode? Take(JsonObject rule, string word)
    {
        var value = rule[word];
        rule.Remove(word);
        return value;
    }
}
