using Orvel.Engine;
using Orvel.Game;
using Orvel.Messages;

namespace Orvel.OutGame;

/// <summary>Brings edited parties to the server, one request at a time.</summary>
public sealed partial class FormationSet
{
    private static readonly Queue<(IReadOnlyList<FormationSetData> Formations, bool Force)> m_requestSaveDataQueue = new();

    private static Task m_saveTask = Task.CompletedTask;
    private static string s_saveSession = "";

    /// <summary>Ends when nothing is being saved.</summary>
    public static Task WaitSaveTask()
    {
        LeaveOldSession();
        return m_saveTask;
    }

    /// <summary>Saves what differs from the server's state when the turn comes, so later edits are saved too.</summary>
    /// <param name="force">Sends all of them, changed or not.</param>
    public static void AddQueue_SaveFormationTask(IReadOnlyList<FormationSetData>? formations, bool force)
    {
        LeaveOldSession();
        if (formations == null || m_requestSaveDataQueue.Contains((formations, force)))
            return;
        m_requestSaveDataQueue.Enqueue((formations, force));
        if (m_saveTask.IsCompleted)
            m_saveTask = SaveQueued();
    }

    /// <summary>A request that has led to the title never ends, and what waits behind it belongs to nobody.</summary>
    private static void LeaveOldSession()
    {
        if (s_saveSession == ApiCrypto.SessionToken)
            return;
        (s_saveSession, m_saveTask) = (ApiCrypto.SessionToken, Task.CompletedTask);
        m_requestSaveDataQueue.Clear();
    }

    private static async Task SaveQueued()
    {
        await Delay.NextFrame();
        while (m_requestSaveDataQueue.TryDequeue(out var next))
        {
            try
            {
                await Save(next.Formations, next.Force);
            }
            catch (Exception error)
            {
                Errors.Report(nameof(FormationSet), error);
            }
        }
    }

    private static async Task Save(IReadOnlyList<FormationSetData> formations, bool force)
    {
        var request = FormationSetData.ToSaverSaveFormationRequest(PlayerDataStore.DataStore.Formations.Values, formations, force, out var isChanged);
        if (!isChanged && !force)
        {
            Log.Info("差分が無かったので編成データをサーバーにセーブしませんでした。(最後に選択した箇所はセーブしています。)");
            return;
        }
        var response = await Endpoints.SaveFormationApi.SendAsync(request, null, ApiRequestHandling.ALL);
        if (response.IsError)
            Log.Error($"編成データをサーバーにセーブできませんでした。{response.Error?.message}");
        else
            Log.Info("編成データをサーバーにセーブしました。");
    }
}
