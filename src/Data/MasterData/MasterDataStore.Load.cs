using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.Game;

public sealed partial class MasterDataStore
{
    /// <summary>Loads every listed table beside the frame loop. Files that turn out damaged are fetched once more.</summary>
    public async Task LoadAsync()
    {
        try
        {
            await Background.Run(Load);
        }
        catch (MasterDataException damaged)
        {
            damaged.SendLog();
            SetUp(_masterList);
            await DownLoad();
            await Background.Run(Load);
        }
    }

    /// <summary>Loads every listed table from the cache. A file that cannot be loaded is removed from it.</summary>
    public void Load()
    {
        Log.Debug("Load MasterData : Start");
        var failures = new MasterDataException?[_masterList.Count];
        Parallel.For(0, _masterList.Count, i => failures[i] = TryLoad(_masterList[i]));
        if (Array.Find(failures, failure => failure is not null) is { } first)
            throw first;
        ReplaceMissionTable(PlayerDataStore.DataStore.Club.club_master_id);
        Log.Debug("Load MasterData : Finish");
    }

    private MasterDataException? TryLoad(Master master)
    {
        string? text = null;
        try
        {
            text = Decrypter.Decrypt(GetMasterFilePath(master), master);
            Load(master.name, text);
            return null;
        }
        catch (Exception error)
        {
            return new MasterDataException(RemoveFromCache(master, error), error)
            {
                Data = { [master.name] = string.IsNullOrEmpty(text) ? "No Data" : text },
            };
        }
    }

    /// <returns>What to report of the failure.</returns>
    private string RemoveFromCache(Master master, Exception failure)
    {
        try
        {
            File.Delete(GetMasterFilePath(master));
            return $"Load MasterData : Failed {master.name} \n{failure.Message}";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return $"Load MasterData : Failed<Delete Failed> {master.name} \n{failure.Message}\n\n{error.Message}";
        }
    }
}
