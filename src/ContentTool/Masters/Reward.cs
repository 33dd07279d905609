/*
 * Reads the words of a cell as rewards: the chance is cut off first, then the count, and what
 * remains is looked up as a name. The name decides the category, with equipment, characters and
 * titles tried before souls and items. Items come last, so an unknown name is reported as a
 * missing item.
 */
using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>
/// Something that is given: "オーブ*50", "けいこの剣", "ラヴィールのソウル*5"; in a drop with its chance, "塩むすび@5%".
/// </summary>
/// <param name="Chance">In ten-thousandths.</param>
internal readonly record struct Reward(int Category, int Id, int Count, int Chance = Reward.Always)
{
    public const string SoulOf = "のソウル";

    /// <summary>
    /// The whole in ten-thousandths, used when a word has no @; 5% is 500.
    /// </summary>
    private const int Always = 10000;

    public static Reward[] ReadAll(CsvRow row, string column, Names names) =>
        Array.ConvertAll(row.Words(column), word => Read(row, column, word, names));

    public static Reward ReadOne(CsvRow row, string column, Names names) =>
        ReadAll(row, column, names) is [var only] ? only : throw row.Fault(column, "needs one reward");

    private static Reward Read(CsvRow row, string column, string word, Names names)
    {
        var chance = Always;
        // The chance stands behind the count, so it must go first: "塩むすび*2@5%" leaves "塩むすび*2",
        // which then splits into the name and 2.
        if (word.Split('@') is [var thing, var share])
        {
            word = thing;
            chance = row.Share(column, share);
        }
        var count = 1;
        if (word.Split('*') is [var name, var number])
        {
            word = name;
            count = row.Int(column, number);
        }
        var (category, id) = Find(row, column, word, names);
        return new Reward(category, id, count, chance);
    }

    private static (int Category, int Id) Find(CsvRow row, string column, string name, Names names)
    {
        if (names.Equipment.TryFind(name, out var id))
            return (RewardCategory.EQUIPMENT, id);
        if (names.Characters.TryFind(name, out id))
            return (RewardCategory.CHAR, id);
        if (names.Titles.TryFind(name, out id))
            return (RewardCategory.PLAYER_TITLE, id);
        // The id of a soul is that of its character. Items are not tried for a name with this
        // ending, so no item can be given by such a name.
        if (name.EndsWith(SoulOf))
            return (RewardCategory.CHAR_SOUL, names.Characters.Find(row, column, name[..^SoulOf.Length]));
        return (RewardCategory.ITEM, names.Items.Find(row, column, name));
    }
}
