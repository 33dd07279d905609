using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>
/// The panels' prefabs, by the number of the graphics. Each is loaded once and goes with the last object that uses it, unless the
/// chosen party keeps it.
/// </summary>
public sealed partial class CharaPanelPrefabData
{
    private static readonly Dictionary<int, int> m_counter = [];
    private static readonly Dictionary<int, Task<Prefab?>> m_panelDict = [];

    private static Component? s_allControlDestroy;

    /// <summary>While this component lives, panels stay loaded until it goes, whatever becomes of their users.</summary>
    public static Component? AllControlDestroy
    {
        get => s_allControlDestroy.IsAlive() ? s_allControlDestroy : null;
        set
        {
            if (AllControlDestroy == null)
                s_allControlDestroy = value;
        }
    }

    /// <summary>The panel of a character; none when there is none, or when nobody waits for it any more.</summary>
    /// <param name="user">Keeps the prefab loaded while it lives.</param>
    public static async Task<Prefab?> GetSkeletonData(int graId, SceneObject user, CancellationToken token = default)
    {
        ArgumentNullException.ThrowIfNull(user);
        if (token.IsCancellationRequested || !user.IsAlive())
            return null;
        AddCounter(graId);
        TaskExpansion.SceneObjectDestroyAction_Async(AllControlDestroy?.Object ?? user, () => SubCounter_TryUnLoad(graId));
        if (!m_panelDict.TryGetValue(graId, out var panel))
            m_panelDict[graId] = panel = PanelLoad(graId);
        var prefab = await panel;
        if (prefab == null)
            m_panelDict.Remove(graId);
        return token.IsCancellationRequested ? null : prefab;
    }

    /// <summary>The same, but only what the figure is made of.</summary>
    /// <inheritdoc cref="GetSkeletonData"/>
    public static async Task<Skeleton?> GetSkeleton(int graId, SceneObject user, CancellationToken token = default) =>
        (await GetSkeletonData(graId, user, token))?.Original.Get<CharaPanelPrefabData>()!.SkeletonData.Skeleton;

    /// <summary>Nobody uses or awaits a panel any more: the session is over.</summary>
    public static void Clear()
    {
        m_counter.Clear();
        m_panelDict.Clear();
    }

    public static void AddCounter(int graId) => m_counter[graId] = m_counter.GetValueOrDefault(graId) + 1;

    public static void SubCounter_TryUnLoad(int graId)
    {
        if (m_counter.ContainsKey(graId) && --m_counter[graId] <= 0)
            TryUnload(graId).Forget(nameof(CharaPanelPrefabData));
    }

    private static async Task TryUnload(int graId)
    {
        if (!FormationSet.IsUnloadTargetChara(graId) || !m_panelDict.TryGetValue(graId, out var panel))
            return;
        await panel;
        if (m_counter.GetValueOrDefault(graId) <= 0 && m_panelDict.Remove(graId))
            Resources.Release(DefinePaths.FORMATION_CHARA_PREFAB_PATH(graId));
    }

    private static Task<Prefab?> PanelLoad(int graId) => AssetBundleManager.Instance.LoadAsset_ToTask<Prefab>(
        DefinePaths.FORMATION_CHARA_PREFAB_PATH(graId),
        (path, kind, message, state) => Log.Error($"アセットの読み込み 失敗\n\n{path}\n\n{kind}\n\n{message}\n\n{state}"));
}
