using Orvel.Masters;

namespace Orvel.ContentTool;

/// <summary>Battles name the music they are fought to.</summary>
internal static class MasterMusic
{
    /// <param name="folder">Holds a score for each piece; nothing is checked while it does not exist.</param>
    public static void Check(MasterContent content, string folder)
    {
        if (!Directory.Exists(folder))
            return;
        CheckColumn<_SD_QuestMaster>("music", quest => quest.bgm_id);
        CheckColumn<_SD_EnemyGroupMaster>("boss_music", group => group.bgm_id);

        void CheckColumn<T>(string column, Func<T, string?> music)
        {
            foreach (var (row, record) in content.Records(MasterTableList.All.First(table => table.RecordType == typeof(T))))
            {
                if (music((T)record) is { Length: > 0 } piece && !File.Exists(Path.Combine(folder, piece + ".score")))
                    content.Faults.Add(row.Fault(column, $"there is no music {piece}").Message);
            }
        }
    }
}
