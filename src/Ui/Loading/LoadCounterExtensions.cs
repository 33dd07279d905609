/*
 * Forwards to the LoadCount that the loader holds, so nothing is stored here. Setting
 * LoadWaitCount to 0 doesn't run the loader's end action; only LoadCount.End does that.
 */
namespace Orvel.Game;

public static class LoadCounterExtensions
{
    extension(ILoadCounter loader)
    {
        public bool IsEndFirstLoad
        {
            get => loader.Loads.IsEndFirstLoad;
            set => loader.Loads.IsEndFirstLoad = value;
        }

        public int LoadWaitCount
        {
            get => loader.Loads.LoadWaitCount;
            set => loader.Loads.LoadWaitCount = value;
        }

        public void LoadWaitCount_Reset() => loader.Loads.Reset();

        public void LoadWaitCount_AddCount(int count) => loader.Loads.Add(count);
    }
}
