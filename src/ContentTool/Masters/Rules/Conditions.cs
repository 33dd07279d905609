using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Reads words that consist of a code and up to three values, like PARTY_ATTRIBUTE_COUNTOVER:3:火.</summary>
internal static class Conditions
{
    public static int[] Read(MasterContent content, CsvRow row, string column, string text, Type codes)
    {
        var parts = text.Split(':');
        return [row.Code(column, parts[0], codes), .. parts[1..].Select(part => Value(content, row, column, part))];
    }

    /// <summary>A share, a number, or what is called by its name: an attribute, race, weapon or role, or an effect of enemies.</summary>
    private static int Value(MasterContent content, CsvRow row, string column, string text) => text.EndsWith('%') ? row.Share(column, text)
        : int.TryParse(text, out var number) ? number
        : content.Names.Attributes.TryFind(text, out number) || content.Names.Races.TryFind(text, out number)
            || content.Names.Weapons.TryFind(text, out number) || content.Names.Roles.TryFind(text, out number) ? number
        : row.Code(column, text, typeof(enemygimmick_skilleffectmaster_effecttype_DEFINE));
}
