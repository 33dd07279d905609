using Orvel.Engine;

namespace Orvel.Game;

/// <summary>
/// Counts parts that load. Only the first load counts: a list that is filled anew later keeps nobody waiting.
/// </summary>
public sealed class LoadCount(string prefix, Action ended)
{
    public bool IsEndFirstLoad { get; set; }

    public int LoadWaitCount { get; set; }

    public void Reset() => (LoadWaitCount, IsEndFirstLoad) = (0, false);

    public void Add(int count)
    {
        if (!IsEndFirstLoad)
            LoadWaitCount += count;
    }

    /// <summary>One part has loaded.</summary>
    public void End()
    {
        if (IsEndFirstLoad)
            return;
        LoadWaitCount--;
        if (LoadWaitCount < 0)
            Log.Error($"{prefix}ローディングを管理している値が異常値です。担当者へご連絡ください。\n値 => {LoadWaitCount}");
        if (LoadWaitCount != 0)
            return;
        IsEndFirstLoad = true;
        ended();
    }
}
