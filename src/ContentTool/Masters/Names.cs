/*
 * Builds the name lists once, while MasterContent is constructed and before any rules run. Lists
 * of literal names number them by position; the others take number and name from columns of a
 * table. A duplicate found here throws outside ForEach, so Pack returns that one fault and stops.
 */
namespace Orvel.ContentTool;

/// <summary>Everything that the tables call by its name.</summary>
internal sealed class Names(CsvFolder source)
{
    /// <summary>
    /// The order is the id that goes into the records, from 風 as 1 to 土 as 6; a new name belongs at
    /// the end.
    /// </summary>
    public NameList Attributes { get; } = NameList.Of("attribute", "風", "雷", "水", "火", "木", "土");

    public NameList Weapons { get; } = NameList.Of("weapon", "剣", "ハンマー", "槍", "弓", "爪", "杖");

    public NameList Armours { get; } = NameList.Of("armour", "よろい", "胴着", "衣");

    public NameList Targets { get; } =
        NameList.Of("target", "自分", "味方全員", "敵全員", "仲間1人", "敵1体", "プレイヤー");

    public NameList Countries { get; } = NameList.Of("country", source.Rows("CountryMaster"), "ID");

    public NameList Races { get; } = NameList.Of("race", source.Rows("CharaRaceMaster"), "ID");

    public NameList Roles { get; } = NameList.Of("role", source.Rows("roles"));

    public NameList Characters { get; } = NameList.Of("character", source.Rows("characters"));

    public NameList Abilities { get; } = NameList.Of("ability", source.Rows("abilities"));

    public NameList Ailments { get; } = NameList.Of("ailment", source.Rows("BadStatusMaster"), "ID");

    public NameList Resistances { get; } =
        NameList.Of("resistance", source.Rows("BadStatusTextMaster"), "type_id", "resistance_name");

    /// <summary>
    /// Joining both tables makes numbers and names unique across them, so a trickster cannot share
    /// either with an enemy.
    /// </summary>
    public NameList Enemies { get; } = NameList.Of("enemy", [.. source.Rows("enemies"), .. source.Rows("tricksters")], "code");

    public NameList Items { get; } = NameList.Of("item", source.Rows("items"));

    public NameList Equipment { get; } = NameList.Of("piece of equipment", source.Rows("equipment"));

    public NameList Qualities { get; } = NameList.Of("quality", source.Rows("equipment_qualities"), "quality");

    public NameList Titles { get; } = NameList.Of("title", source.Rows("titles"));
}
