using System.Text;
using Orvel.Masters;

namespace Orvel.Game.Tests;

internal static class TestMasters
{
    /// <summary>Puts records into the game's master tables, in place of what their tables held.</summary>
    public static void Load(params object[] records)
    {
        foreach (var table in MasterTableList.All)
        {
            var rows = records.Where(record => record.GetType() == table.RecordType).ToArray();
            if (rows.Length == 0)
                continue;
            var typed = Array.CreateInstance(table.RecordType, rows.Length);
            rows.CopyTo(typed, 0);
            MasterDataStore.Instance.Load(table.Name, Encoding.UTF8.GetString(table.Write(typed)));
        }
    }
}
