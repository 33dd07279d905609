using Orvel.Game;
using Orvel.Masters;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>How many of each of his bottles the player wants to give a character.</summary>
/// <param name="needLevelMaxExp">What is missing to the highest level: nothing is wasted beyond that.</param>
public sealed class ExpMaterials(int needLevelMaxExp, IEnumerable<ExpMaterials.Material> materials)
{
    private const int CONST_MAX_USE_NUM = 999;

    public IReadOnlyList<Material> Rows { get; } = [.. materials.OrderBy(static x => x.MasterId)];

    public int SumUsedExp => Rows.Sum(static x => x.UsedExp);

    /// <summary>What the player owns that gives experience.</summary>
    public static ExpMaterials OfPlayer(int needLevelMaxExp) => new(needLevelMaxExp, PlayerDataStore.DataStore.Items
        .Where(static x => x.Value.count > 0)
        .Select(static x => (Master: MasterDataStore.Instance.GetItemData(x.Key), x.Value.count))
        .Where(static x => x.Master is { item_type: itemmaster_item_type_DEF.EXP, item_effect: > 0 })
        .Select(static x => new Material(x.Master!.ID, x.Master.item_effect, x.count)));

    public bool CanAdd(Material row) => SumUsedExp < needLevelMaxExp && row.UseNum < MostOf(row);

    /// <summary>As many as there are, or as bring the character to the highest level.</summary>
    public void Fill(Material row)
    {
        row.UseNum = 0;
        row.UseNum = Math.Min(MostOf(row), (needLevelMaxExp - SumUsedExp + row.Exp - 1) / row.Exp);
    }

    public void Reset()
    {
        foreach (var row in Rows)
            row.UseNum = 0;
    }

    /// <summary>Reaches the highest level with the largest bottles and wastes as little as possible; else takes all.</summary>
    public void SetAutoSelect()
    {
        Reset();
        var need = needLevelMaxExp;
        Material[] largestFirst = [.. Rows.OrderByDescending(static x => x.Exp)];
        foreach (var (place, row) in largestFirst.Index())
        {
            row.UseNum = Math.Min(need / row.Exp, MostOf(row));
            need -= row.UsedExp;
            if (need < 1)
                return;
            if (row.UseNum < MostOf(row) && largestFirst.Skip(place + 1).Sum(static x => (long)MostOf(x) * x.Exp) < need)
            {
                row.UseNum++;
                return;
            }
        }
    }

    public ValueList<PowerUpCharacterItem> ToRequestItems() => [.. Rows.Where(static x => x.UseNum > 0).Select(static x => new PowerUpCharacterItem(x.MasterId, x.UseNum))];

    private static int MostOf(Material row) => Math.Min(row.HadNum, CONST_MAX_USE_NUM);

    /// <param name="Exp">What one of them gives.</param>
    public sealed record Material(int MasterId, int Exp, int HadNum)
    {
        public int UseNum { get; set; }

        public int UsedExp => Exp * UseNum;
    }
}
